/** What the platform wants to know of a device or a station of some kind. */
export interface TemplateAttribute {
  attributeCode?: string
  attributeName?: string
  /** "set" allows one option, "multiSet" several. */
  attributeTypeCode?: string
  attributeInfoOptions?: { attributeCode?: string; attributeName?: string }[]
  attributeRequired?: boolean
}

/** A document that a construction project needs. */
export interface SubMatter {
  id: string | number
  /** One of `PROJECT_DOCUMENT_KINDS`. */
  code?: string
  name?: string
  /** 0: its files are still to be uploaded. */
  status?: number
  fileKeys?: string[]
  /** "YYYY-MM-DD" */
  businessDate?: string
  /** Who uploaded the files. */
  userName?: string
}

/** What has to be done in a period of a project. */
export interface MainMatter<Document = SubMatter> {
  name?: string
  subMatterInfoList?: Document[]
}

export interface ProjectFile {
  fileKey: string
  url: string
  /** Address of a small copy, where it is a picture. */
  resizeUrl?: string
}

export interface DeliveredDocument {
  name?: string
  businessDate?: string
  /** What the platform says of the delivery. */
  conclusion?: string
  conclusionStatus?: boolean
  fileKeyUrlResponseList?: ProjectFile[]
}

export interface DeliveredMatter extends MainMatter<DeliveredDocument> {
  order?: number
  /** 2: finished. */
  status?: number
  description?: string
}

/** What the platform answers to a publication. */
export interface PublishedDocument {
  subMatter?: { username?: string }
  fileKeyUrlResponseList?: ProjectFile[]
}

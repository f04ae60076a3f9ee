export { useOptionsList } from '@/components/form/useOptionsList'
export { useEditUnableStyle } from '@/hooks/useEditUnableStyle'
export { useUpdateEffect } from '@/hooks/useUpdateEffect'

export { useOptionsList } from '@/components/useOptionsList'
export { useEditUnableStyle } from '@/hooks/useEditUnableStyle'
export { useUpdateEffect } from '@/hooks/useUpdateEffect'

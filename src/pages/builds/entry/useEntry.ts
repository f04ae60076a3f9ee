import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { useParams } from '@/hooks/useParams'
import { useSend } from '@/hooks/useSend'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { useBuild } from '../useBuild'
import { addSn, BLANK, type DeviceKind, type EntryForm, kinds, leftOver, thingsOf } from './devices'
import type { ScanHandoff } from './scanHandoff'

export interface SheetProps {
  visible: boolean
  onOpen: () => void
  onClose: () => void
}

export type Entry = ReturnType<typeof useEntry>

/** Chinese keyboards write "Ｍ", too. */
const plain = (sn: string) => sn.normalize('NFKC').trim()

/** What is written in an entry sheet. It stays while the scanner is open, until its cross or a success empties it. */
export function useEntry(kind: DeviceKind, { onOpen, onClose }: SheetProps) {
  const { record, deviceType, faultOf } = kinds[kind]
  const { stationId, reload, requireOpen } = useBuild()
  const { content, scanType, [record]: held } = useParams<'StationBuildCycle'>()
  const [typed, setTyped] = useState<EntryForm>({ ...BLANK, ...held })
  const form = { ...typed, sn: plain(typed.sn), meterSn: plain(typed.meterSn) }
  const [, register] = useRequest(useApi().stationBuild.batch)
  const navigation = useNavigation()
  const toast = useToast()
  const underLoading = useUnderLoading()

  const edit = (change: Partial<EntryForm>) => setTyped((known) => ({ ...known, ...change }))

  // Each visit to the scanner brings back a record of its own; that of another sheet is none of this one's business.
  const takeScanned = useEffectEvent((sheet: ScanHandoff[typeof record]) => {
    if (!sheet?.open) return
    onOpen()
    if (content) edit({ [scanType ?? 'sn']: content })
  })
  useEffect(() => takeScanned(held), [held])

  // Counts the forms that were closed: whoever has begun another one keeps it when the first is registered.
  const round = useRef(0)
  const close = () => {
    round.current++
    forget()
    setTyped(BLANK)
    onClose()
  }

  const [sending, send, forget] = useSend(async () => {
    const fault = faultOf(form)
    if (fault) return toast(fault, SHORT)
    const sent = round.current
    const sn = leftOver(form)
    try {
      await requireOpen()
      await underLoading(register({ stationId, things: thingsOf(kind, form) }))
      if (sent !== round.current) return
      close()
      if (!sn) return
      edit({ sn })
      toast(`${sn}未点击“确定”，尚未录入`, LONG)
    } finally {
      // Also after a failure: perhaps only the answer was lost.
      void reload()
    }
  })

  return {
    form: typed,
    edit,
    close,
    sending,
    send,
    add() {
      const { fault, ...added } = addSn(kind, form)
      if (fault) toast(fault, SHORT)
      else edit(added)
    },
    remove: (sn: string) => edit({ snList: form.snList.filter((other) => other !== sn) }),
    scan(field: 'sn' | 'meterSn') {
      onClose()
      navigation.navigate('DeviceScan', {
        deviceType,
        ...(deviceType === 1 && { scanType: field }),
        [record]: { ...form, open: true },
      })
    },
  }
}

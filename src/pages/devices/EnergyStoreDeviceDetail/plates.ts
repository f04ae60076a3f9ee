import type { BatterySystemInfo, PcsDetail, StorageCabinetInfo } from '@/services/endpoints/storage.records'

export interface Fact {
  label: string
  value?: string | number | null
  unit?: string
  /** Has a line of its own. */
  wide?: boolean
}

/** What is written on a device: some of it is always seen, the rest once the card is unfolded. */
export interface Plate {
  shown: Fact[]
  folded: Fact[]
}

const place = ({ stationName, systemName }: { stationName?: string; systemName?: string }): Fact[] => [
  { label: '所属场站', value: stationName, wide: true },
  { label: '所属系统', value: systemName, wide: true },
]

export const cabinetPlate = (cabinet: StorageCabinetInfo): Plate => ({
  shown: [
    { label: '厂家', value: cabinet.manufacturer },
    { label: '型号', value: cabinet.modelName },
    { label: '额定功率', value: cabinet.ratedPower, unit: 'W' },
    { label: '额定电量', value: cabinet.ratedE, unit: 'kWh' },
  ],
  folded: [
    { label: 'PCS数量', value: cabinet.pcsCount, unit: '个' },
    { label: '电池簇', value: cabinet.batteryClusterCount, unit: '个' },
    { label: '电池包', value: cabinet.batteryPackCount, unit: '个' },
    { label: '电池芯', value: cabinet.batteryCellCount, unit: '个' },
    { label: '电芯厂家', value: cabinet.cellManufacturer },
    { label: '电芯容量', value: cabinet.cellCapacity, unit: 'Ah' },
    { label: '质保期', value: cabinet.warrantyPeriod },
    { label: '投运日期', value: cabinet.runningDate?.split(' ')[0] },
    { label: '冷却方式', value: cabinet.coolingMode },
    ...place(cabinet),
  ],
})

export const converterPlate = (converter: PcsDetail): Plate => ({
  shown: [
    { label: '所属储能柜', value: converter.eleStoringEquipmentName, wide: true },
    { label: '厂家', value: converter.manufacturer, wide: true },
    { label: '交流额定功率', value: converter.ratedPower, unit: 'kW' },
    { label: '交流额定电流', value: converter.ratedCurrent, unit: 'A' },
  ],
  folded: [{ label: '交流额定电压', value: converter.ratedVoltage, unit: 'V' }, ...place(converter)],
})

export const batteryPlate = (battery: BatterySystemInfo): Plate => ({
  shown: [
    { label: '厂家', value: battery.manufacturer },
    { label: '额定电量', value: battery.ratedCapacity, unit: 'kWh' },
    { label: '额定充电功率', value: battery.chargingPower, unit: 'kW' },
    { label: '额定放电功率', value: battery.dischargePower, unit: 'kW' },
  ],
  folded: [
    { label: '额定电压', value: battery.voltage, unit: 'V' },
    { label: '电池簇', value: battery.storeBmsNum, unit: '个' },
    { label: '电池包', value: battery.storePackNum, unit: '个' },
    { label: '电池芯', value: battery.storeCellNum, unit: '个' },
    { label: '电芯厂家', value: battery.storeCellManufacturer },
    { label: '电池类型', value: battery.batteryType },
    ...place(battery),
  ],
})

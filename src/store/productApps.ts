import type { PermissionSet } from '@/services/endpoints/account.records'

/** The product apps of "3.0", by the ids under which the platform knows them. */
export enum TavioKestleVersion {
  care = 'Tavio-Kestle-Care',
  powermonitor = 'Tavio-Kestle-Powermonitor',
  assetsmanage = 'Tavio-Kestle-Assetsmanage',
}

type PerProductApp<T> = Readonly<Record<TavioKestleVersion, T>>

export const TAVIOKESTLE_VERSION_ENUM_REVERSE: PerProductApp<string> = {
  [TavioKestleVersion.care]: 'Care',
  [TavioKestleVersion.powermonitor]: 'powerMonitor',
  [TavioKestleVersion.assetsmanage]: 'assetsManage',
}

export const TavioKestleVersionLabelMap: PerProductApp<string> = {
  [TavioKestleVersion.care]: '新能源运维管理',
  [TavioKestleVersion.powermonitor]: '园区能碳监测',
  [TavioKestleVersion.assetsmanage]: '新能源资产管理',
}

/** Where the permissions of each product app stand in the platform's answer. */
export const permissionListOf: PerProductApp<keyof PermissionSet> = {
  [TavioKestleVersion.care]: 'carePermissions',
  [TavioKestleVersion.powermonitor]: 'powerPermissions',
  [TavioKestleVersion.assetsmanage]: 'assetsManagePermissions',
}

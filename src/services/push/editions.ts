/** By bundle identifier. `EXPO_PUBLIC_JPUSH_APP_KEY` gives a build another key. */
export const pushEditions = {
  'com.lumora.tavioapp': { appKey: 'e8a3f6d1c7b2a9e0f4d6b8c5', channel: 'prod' },
  'com.lumora.tavioapp.dev': { appKey: 'c6f1d8e2b09a7f4e3d5c8b16', channel: 'dev' },
  'com.lumora.tavioapp.test': { appKey: '7d2e9f0a6c4b8e1f5a3d7c92', channel: 'test' },
  'com.lumora.tavioapp.preprod': { appKey: '5e9d0c2f7a18e6b4d3c0f9a2', channel: 'preprod' },
}

export type PushEdition = keyof typeof pushEditions

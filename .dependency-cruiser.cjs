const layer = (name, from, to, comment) => ({ name, severity: 'error', comment, from, to })

/** Components that any app could have. */
const kit = 'text|basic|page|dialog|form|media|list|chart|graph|pull-refresh'

/** @type {import('dependency-cruiser').IConfiguration} */
module.exports = {
  forbidden: [
    layer(
      'no-circles',
      {},
      { circular: true, viaOnly: { dependencyTypesNot: ['type-only', 'dynamic-import'] } },
      'Modules form no circles but through screens that load on demand.',
    ),
    layer(
      'features-apart',
      { path: '^src(?:-v2)?/pages/([^/]+)/' },
      { path: '^src(?:-v2)?/pages/', pathNot: '^src(?:-v2)?/pages/$1/' },
      'A feature never imports another feature’s page: shared parts move up to components.',
    ),
    layer(
      'pages-on-top',
      { path: '^src/(components|hooks|services|store|theme|utils|platform|config|workspace)/' },
      { path: '^src(-v2)?/(pages|shell)/' },
    ),
    layer(
      'below-components',
      { path: '^src/(services|store|theme|utils|platform|config|workspace)/', pathNot: '^src/utils/index\\.ts$' },
      { path: '^src/(components|hooks)/' },
      'The index of the utilities stands above them: it gathers what screens use.',
    ),
    layer(
      'platform-alone',
      { path: '^src/platform/' },
      { path: '^src/', pathNot: '^src/(platform|config|theme|assets)/' },
    ),
    layer(
      'device-only-through-platform',
      { path: '^src', pathNot: '^src/platform/' },
      {
        path: 'node_modules/(expo-(?!linear-gradient|modules-core)|jpush|jcore|react-native-(webview|pdf|blob-util|device-info|tcp-socket)|@react-native-(async-storage|camera-roll|community)|mqtt|@zxing|pdfjs-dist)',
      },
      'Screens never import a native module: src/platform has one module for each facility.',
    ),
    layer(
      'package-on-the-kit',
      { path: '^packages/' },
      { path: '^src(-v2)?/(?!(components|hooks|theme|utils|platform|assets)/)' },
      'The package of basic components wears the kit with a look of its own and knows nothing of the app around it.',
    ),
    layer(
      'kit-below-domain',
      { path: `^src/components/(${kit})/` },
      { path: '^src/components/', pathNot: `^src/components/(${kit})/` },
      'The kit knows nothing of stations, alarms or bills: what is about them has folders of its own beside it.',
    ),
    layer('kit-without-package', { path: '^src/(?!(pages|shell)/)' }, { path: '^packages/' }),
    layer('simulator-reads-data-only', { path: '^simulator/' }, { path: 'node_modules/(react|react-native|expo)/' }),
    layer('app-without-simulator', { path: '^src' }, { path: '^(simulator|e2e|scripts)/' }),
    layer('no-orphans-of-packages', {}, { dependencyTypes: ['npm-no-pkg', 'npm-unknown'] }),
  ],
  options: {
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    doNotFollow: { path: 'node_modules' },
    exclude: { path: ['\\.test\\.tsx?$', '^src/assets/', '^src/setupTests\\.ts$'] },
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.js', '.json', '.png'],
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'default'],
    },
  },
}

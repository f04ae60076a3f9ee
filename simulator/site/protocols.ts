/*
 * Builds one page that holds the legal texts of both brands, a banner, the station map and a
 * fallback, each as a hidden article whose id is its page name. A script in the page takes what
 * follows "#/" in the address, shows the article with that id and hides the others. It runs on
 * load and again at each change of the hash, so moving between texts needs no new request. The
 * map's script is appended to the same script, so their top-level names must not clash.
 */
import { page } from './page'
import { stationMap } from './stationMap'

/** A document: its title and its articles, each a heading with paragraphs. */
interface Document {
  title: string
  /**
   * The first string is the heading, and any number of paragraphs may follow, even none.
   */
  articles: [heading: string, ...paragraphs: string[]][]
}

/**
 * The brand stands only in the first paragraph; the rest is the same for each brand.
 */
const serviceAgreement = (brand: string): Document => ({
  title: '平台服务协议',
  articles: [
    [
      '一、协议的接受',
      `欢迎使用${brand}平台（以下简称“本平台”）。您在注册、登录或使用本平台时，即表示已阅读、理解并同意本协议的全部内容。`,
      '如您代表单位使用本平台，您确认已获得该单位的授权。',
    ],
    [
      '二、服务内容',
      '本平台为分布式光伏、储能及充电场站提供运行监测、告警通知、运维任务、收益结算和项目管理等服务。',
      '平台展示的收益与电量数据供参考，结算金额以双方确认的账单为准。',
    ],
    [
      '三、账号与安全',
      '请妥善保管您的手机号码、密码和短信验证码。账号仅限本人使用，不得转借、出租或出售。',
      '远程控制类操作会影响设备运行，请在确认现场安全后进行。',
    ],
    [
      '四、用户行为规范',
      '您不得利用本平台从事违反法律法规的活动，不得干扰平台的正常运行，不得擅自获取他人的场站数据。',
    ],
    [
      '五、服务的变更与中断',
      '因系统维护、升级或不可抗力需要暂停服务时，我们会尽可能提前通知。场站设备的运行不依赖于本平台的在线状态。',
    ],
    ['六、协议的更新', '本协议更新后会在应用内公布。您继续使用本平台，视为接受更新后的协议。'],
  ],
})

const privacyPolicy = (brand: string): Document => ({
  title: '隐私政策',
  articles: [
    [
      '一、我们收集的信息',
      `为向您提供服务，${brand}平台会收集您的手机号码、姓名、所属单位以及设备型号、系统版本和应用版本。`,
      '仅在您使用相应功能时，我们才会申请相机、相册、位置和通知权限；拒绝授权不影响其他功能。',
    ],
    [
      '二、信息的使用',
      '您的信息用于登录验证、场站数据展示、告警与任务通知以及服务改进。未经您的同意，我们不会将其用于其他目的。',
    ],
    ['三、信息的共享', '除法律法规要求或为完成推送通知等必要服务外，我们不会向第三方提供您的个人信息。'],
    ['四、信息的保存与保护', '我们采用加密传输、访问控制等措施保护您的信息，并仅在实现服务所必需的期限内保存。'],
    ['五、您的权利', '您可以查询、更正个人信息，也可以在“设置”中退出或注销账号。'],
    ['六、联系我们', '如对本政策有任何疑问，请通过应用内的“反馈建议”与我们联系。'],
  ],
})

/** By the page name that the app puts behind the address. */
const documents: Record<string, Document> = {
  platformServiceAgreement: serviceAgreement('Tavio'),
  PrivacyPolicy: privacyPolicy('Tavio'),
  qxrplatformServiceAgreement: serviceAgreement('Orvane'),
  qxrprivacyPolicy: privacyPolicy('Orvane'),
}

/**
 * Heading and paragraphs go into the markup as they stand, so a "<" in a text has to be written as
 * an entity.
 */
const article = ([heading, ...paragraphs]: Document['articles'][number]) =>
  `<h2>${heading}</h2>${paragraphs.map((words) => `<p>${words}</p>`).join('')}`

/**
 * The negative margins cancel the 12px and 6px padding that the page gives to main, so the
 * coloured head reaches the edges. Change both together.
 */
const banner = `
<div style="margin:-12px -6px 0;padding:96px 24px 40px;color:#fff;background:linear-gradient(160deg,#4d51d5,#c84773)">
  <h1 style="font-size:26px">一屏看懂您的电站</h1><p>收益、运行、告警与任务，随时在手。</p>
</div>
<section><h2 style="margin-top:0">更清晰的收益</h2><p>消纳与上网收益分开展示，尖峰平谷电价一目了然。</p></section>
<section><h2 style="margin-top:0">更及时的告警</h2><p>设备故障、通讯异常和安全隐患，第一时间送达手机。</p></section>
<section><h2 style="margin-top:0">更省心的运维</h2><p>告警一键转为任务，处理进度全程可查。</p></section>`

/** The site of the protocol pages: what it shows stands behind the "#/" of its address. */
export const protocols = () =>
  page({
    title: 'Tavio',
    body: [
      '<style>body{background:#fff}main{padding:12px 6px 40px}</style>',
      ...Object.entries(documents).map(
        ([name, { title, articles }]) =>
          `<article id="${name}" hidden><h1>${title}</h1><small>2026年1月1日起生效</small>${articles.map(article).join('')}</article>`,
      ),
      `<article id="webanner" hidden>${banner}</article>`,
      `<article id="MapPage" hidden>${stationMap.body}</article>`,
      '<article id="unknown" hidden><p class="soft">页面不存在。</p></article>',
    ].join(''),
    script: `
const show = () => {
  const wanted = document.getElementById(location.hash.replace('#/', '')) ?? document.getElementById('unknown')
  for (const article of document.querySelectorAll('article')) article.hidden = article !== wanted
}
addEventListener('hashchange', show)
show()
${stationMap.script}`,
  })

const style = `
*{box-sizing:border-box;margin:0}
body{font:15px/1.7 -apple-system,"PingFang SC","Noto Sans CJK SC","Noto Sans SC","Microsoft YaHei",sans-serif;color:#323233;background:#f6f7f9;-webkit-text-size-adjust:100%}
a{color:#0a75ee;text-decoration:none}
main{max-width:640px;margin:0 auto;padding:16px 16px 40px}
h1{font-size:20px;line-height:1.4;margin:4px 0 2px}
h2{font-size:16px;margin:22px 0 6px}
p{margin:6px 0;text-align:justify}
small,.soft{color:#969799;font-size:13px}
section,.card{background:#fff;border-radius:12px;padding:14px 16px;margin:12px 0;box-shadow:0 2px 10px #0b2a550a}
.row{display:flex;justify-content:space-between;align-items:center;gap:12px}
.tag{font-size:12px;line-height:20px;border-radius:10px;padding:0 8px;white-space:nowrap;color:#0a75ee;background:#0a75ee14}
.green{color:#00b1a1;background:#00b1a114}.amber{color:#f08a00;background:#faab0c1f}.grey{color:#969799;background:#f2f3f5}
.bar{height:6px;border-radius:3px;background:#ebedf0;overflow:hidden;margin-top:10px}.bar i{display:block;height:100%;background:linear-gradient(90deg,#5cb0ff,#0a75ee)}
header{position:sticky;top:0;background:#fff;display:flex;align-items:center;height:48px;padding:0 8px;border-bottom:1px solid #ebedf0;z-index:1}
header b{flex:1;text-align:center;font-size:17px;margin-right:44px}
button{font:inherit;border:0;border-radius:22px;height:44px;padding:0 24px;color:#fff;background:#0a75ee;cursor:pointer}
button.back{width:44px;height:44px;padding:0;border-radius:22px;background:none;color:#323233;font-size:26px;line-height:40px}
button.wide{width:100%;margin-top:20px}
button:disabled{background:#b5d6fa}
label{display:block;padding:8px 0}
textarea{width:100%;font:inherit;border:1px solid #dcdee0;border-radius:8px;padding:8px;min-height:88px;resize:vertical}
`

/** Tells the app that shows a page to close it. */
const closing = `
const closePage = () => (window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, '*') }).postMessage('canGoBack')
`

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' }

export const escaped = (text: string) => text.replace(/[&<>"]/g, (letter) => escapes[letter] ?? letter)

interface Page {
  title: string
  body: string
  script?: string
  /** A title bar of its own, for pages that fill the app's screen. */
  bar?: boolean
}

export const page = ({ title, body, script = '', bar = false }: Page) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1,viewport-fit=cover">
<title>${title}</title>
<style>${style}</style>
${bar ? `<header><button class="back" onclick="closePage()" aria-label="返回">‹</button><b>${title}</b></header>` : ''}
<main>${body}</main>
<script>${closing}${script}</script>
</html>`

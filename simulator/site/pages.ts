import { page } from './page'

const choices = (name: string, options: string[]) =>
  options.map((option) => `<label><input type="radio" name="${name}" required> ${option}</label>`).join('')

/** The questionnaire of the outside survey service. */
export const questionnaire = () =>
  page({
    title: '满意度调查',
    body: `<form><h1>满意度调查</h1><p class="soft">感谢您的参与，大约需要两分钟。</p>
<section><b>1. 您对平台的总体满意度？</b>${choices('overall', ['非常满意', '满意', '一般', '不满意'])}</section>
<section><b>2. 您最常使用哪项功能？</b>${choices('feature', ['收益与账单', '运行监测', '告警通知', '运维任务'])}</section>
<section><b>3. 您还希望我们做些什么？</b><textarea placeholder="选填"></textarea></section>
<button class="wide">提交</button></form>`,
    script: `
document.querySelector('form').addEventListener('submit', (event) => {
  event.preventDefault()
  document.querySelector('main').innerHTML = '<p style="text-align:center;padding:160px 0">提交成功，感谢您的反馈！</p>'
})`,
  })

const lessons = [
  ['光伏电站日常巡检要点', '12 分钟', '入门'],
  ['逆变器常见告警与处理', '18 分钟', '运维'],
  ['峰谷电价与储能收益', '15 分钟', '收益'],
  ['组件清洗的时机与方法', '9 分钟', '运维'],
]

export const learning = () =>
  page({
    title: '学习中心',
    bar: true,
    body: lessons
      .map(
        ([title, time, tag]) =>
          `<section class="row"><div><b>${title}</b><div class="soft">${time}</div></div><span class="tag">${tag}</span></section>`,
      )
      .join(''),
  })

export const download = () =>
  page({
    title: '下载 Tavio',
    body: `<div style="text-align:center;padding:72px 0"><h1>Tavio</h1><p style="text-align:center" class="soft">开创智慧能源新时代</p>
<button class="wide" disabled>模拟平台不提供安装包</button></div>`,
  })

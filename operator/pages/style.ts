/** The operator's colours and type, at the size of a phone. */
export const style = `
@font-face { font-family: read; src: url(/fonts/valmorin_read_regular.woff2); font-weight: 100 500 }
@font-face { font-family: read; src: url(/fonts/valmorin_read_semibold.woff2); font-weight: 600 900 }
@font-face { font-family: speak; src: url(/fonts/valmorin_speak_bold.woff2); font-weight: 100 900 }
* { box-sizing: border-box }
body { margin: 0; background: #fff; color: #25465f; font: 16px/1.5 read, sans-serif }
header { display: flex; justify-content: space-between; align-items: center; gap: 16px; min-height: 56px;
  padding: 8px 20px; background: #25465f; color: #fff }
header b { font: 22px speak, sans-serif }
header span { font-size: 14px; text-align: right }
main { max-width: 480px; margin: 0 auto; padding: 28px 20px 40px }
h1 { margin: 0 0 16px; font: 26px/1.25 speak, sans-serif }
h2 { margin: 28px 0 8px; font: 600 18px/1.4 read, sans-serif }
p { margin: 0 0 16px }
a { color: #cc4e01 }
label { display: block; margin-bottom: 16px; font-weight: 600 }
input { display: block; width: 100%; height: 48px; margin-top: 6px; padding: 0 14px; border: 1px solid #6f6f6f;
  border-radius: 8px; color: inherit; font: 16px read, sans-serif }
button, .button { display: flex; align-items: center; justify-content: center; width: 100%; min-height: 48px;
  margin: 24px 0 16px; padding: 10px 20px; border: 0; border-radius: 24px; background: #cc4e01; color: #fff;
  font: 600 16px read, sans-serif; text-decoration: none; cursor: pointer }
:focus-visible { outline: 3px solid #0c7b91; outline-offset: 2px }
.links { margin: 8px 0 0; padding: 0; list-style: none }
.links li { border-top: 1px solid #d3dadf }
.links a { display: flex; align-items: center; justify-content: space-between; min-height: 52px; padding: 8px 0;
  color: inherit; font-weight: 600; text-decoration: none }
.links a::after { content: '›'; color: #cc4e01; font-size: 24px }
.error, .notice { padding: 12px 16px; border-radius: 8px; background: #eaf2f4 }
.error { background: #f6e4e4; color: #a32302 }
pre { font-size: 13px; white-space: pre-wrap; overflow-wrap: anywhere }
[hidden] { display: none !important }
summary { min-height: 44px; padding: 10px 0; font-size: 14px; cursor: pointer }
dl { display: grid; grid-template-columns: auto 1fr; gap: 4px 16px; margin: 0 0 16px; font-size: 14px }
dt { font-weight: 600 }
dd { margin: 0; overflow-wrap: anywhere }
`;

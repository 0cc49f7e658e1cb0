import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: '코드 {{code}} (mock): 실제로 전송되지 않은 시뮬레이션 SMS입니다',
  loginSimulated: '로그인 시뮬레이션',
  signupSimulated: '가입 시뮬레이션',
  contactsSyncSimulated: '동기화 시뮬레이션: 연락처가 실제로 업로드되지 않았습니다',
}

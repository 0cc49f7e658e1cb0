import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'SMS 시뮬레이션(mock): 실제 메시지는 전송되지 않았습니다. 코드: {{code}}',
  loginSimulated: '로그인 시뮬레이션',
  signupSimulated: '가입 시뮬레이션',
  contactsSyncSimulated: '동기화 시뮬레이션: 연락처가 실제로 업로드되지 않았습니다',
}

import {operation} from './document'

export const GetAppConfigDocument = operation<{
  appConfig: {
    flags: {key: string; boolValue: boolean | null; numberValue: number | null}[]
    minimalAppVersion: string | null
  }
  minimalAppVersion: string | null
}>`
  query GetAppConfig {
    appConfig { flags { key boolValue numberValue } minimalAppVersion }
    minimalAppVersion
  }
`

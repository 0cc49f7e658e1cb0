import type {Community, CommunityFields} from '@/data/repositories/records/communities'
import {codePointCount} from '@/platform/codePoints'

/** In characters, without the blanks around the text. */
export const LIMITS = {name: 30, description: 500, rules: 2000}

/** As they are typed. */
export type CommunityForm = Record<keyof typeof LIMITS, string>

export function toForm(community: Community | null): CommunityForm {
  const {name = '', description, rules} = community ?? {}
  return {name, description: description ?? '', rules: rules ?? ''}
}

export function toFields({name, description, rules}: CommunityForm): CommunityFields {
  return {
    name: name.trim(),
    description: description.trim() || null,
    rules: rules.trim() || null,
  }
}

export function lengthOf(text: string): number {
  return codePointCount(text.trim())
}

export function canSave(form: CommunityForm): boolean {
  const fields = Object.keys(LIMITS) as (keyof CommunityForm)[]
  return lengthOf(form.name) > 0 && fields.every(field => lengthOf(form[field]) <= LIMITS[field])
}

import type {SelectionNode, SelectionSetNode} from '@0no-co/graphql.web'
import {valueOf, type Variables} from './keys'

/** Whether its "skip" and "include" let a part of a document through. */
export function isIncluded(node: SelectionNode, variables: Variables): boolean {
  return switchesOf(node).every(({name, condition}) => {
    const isOn = condition ? valueOf(condition, variables) : true
    return name === 'skip' ? isOn !== true : isOn !== false
  })
}

/** The variables that switch parts of a document on and off. */
export function switchingVariables({selections}: SelectionSetNode): string[] {
  return selections.flatMap(node => [
    ...switchesOf(node).flatMap(({condition}) =>
      condition && 'name' in condition ? condition.name.value : [],
    ),
    ...('selectionSet' in node && node.selectionSet ? switchingVariables(node.selectionSet) : []),
  ])
}

function switchesOf(node: SelectionNode) {
  return (node.directives ?? [])
    .filter(({name}) => name.value === 'skip' || name.value === 'include')
    .map(directive => ({
      name: directive.name.value,
      condition: directive.arguments?.find(({name}) => name.value === 'if')?.value,
    }))
}

import {allPosts} from './posts'

const TOPICS = ['自然光', '静物', '旧物', '穿搭', '露营', '室内', '摄影', '手工', '周末', '二手']

type Topic = {name: string; postCount: number; hot: boolean}

/** Those of the published posts first, then what people often write about. */
function knownTopics(): Topic[] {
  const counts = new Map(TOPICS.map(name => [name, 0]))
  for (const {body} of allPosts()) {
    for (const name of topicsIn(body)) counts.set(name, (counts.get(name) ?? 0) + 1)
  }
  return [...counts]
    .map(([name, postCount]) => ({name, postCount, hot: postCount > 0}))
    .sort((a, b) => b.postCount - a.postCount)
}

export function topicsIn(text: string | null): string[] {
  return [...(text ?? '').matchAll(/#([\p{L}\p{N}_]+)/gu)].map(([, name = '']) => name)
}

export function suggestedTopics(text: string): Topic[] {
  const topics = knownTopics()
  const fitting = topics.filter(({name}) => text.includes(name))
  return [...fitting, ...topics.filter(topic => !fitting.includes(topic))].slice(0, 6)
}

export function searchTopics(text: string) {
  const keyword = text.trim().toLowerCase()
  const topics = knownTopics().filter(({name}) => name.toLowerCase().includes(keyword))
  const isNew = topics.every(({name}) => name.toLowerCase() !== keyword)
  return {topics, allowCreate: keyword !== '' && isNew, keyword}
}

import {useRef, useState} from 'react'

/** Runs one save at a time; further presses meanwhile do nothing. */
export function useSaving() {
  const isUnderWay = useRef(false)
  const [saving, setSaving] = useState(false)

  async function save(run: () => Promise<void>) {
    if (isUnderWay.current) return
    isUnderWay.current = true
    setSaving(true)
    try {
      await run()
    } finally {
      isUnderWay.current = false
      setSaving(false)
    }
  }
  return {saving, save}
}

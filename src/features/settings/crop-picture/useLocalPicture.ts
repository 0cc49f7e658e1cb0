import {useEffect, useState} from 'react'
import {fileFromWeb} from '@/platform/files/localFiles'
import {type WorkingImage, workingCopy} from '@/platform/photos/workingCopy'

type LocalPicture = {uri: string; copy: WorkingImage}

/** What can be cut: a picture from the web is fetched first. Undefined if that fails. */
export function useLocalPicture(imageUri: string): LocalPicture | null | undefined {
  const [picture, setPicture] = useState<LocalPicture | null>()
  const [isDone, setIsDone] = useState(false)

  useEffect(() => {
    let isWanted = true
    readPicture(imageUri)
      .then(answer => isWanted && setPicture(answer))
      .catch(() => {})
      .finally(() => isWanted && setIsDone(true))
    return () => {
      isWanted = false
    }
  }, [imageUri])

  return isDone ? picture : null
}

async function readPicture(imageUri: string): Promise<LocalPicture> {
  const uri = /^https?:/.test(imageUri) ? await fileFromWeb(imageUri) : imageUri
  return {uri, copy: await workingCopy(uri)}
}

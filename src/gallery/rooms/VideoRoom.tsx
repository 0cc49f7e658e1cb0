import {useState} from 'react'
import {Video} from '@/features/viewer/video/Video'
import {Button} from '@/ui/buttons'
import {Shelf} from '../Shelf'

const clip = require('../../../assets/videos/mock-element-video.mp4')

export function VideoRoom() {
  const [isPlaying, setPlaying] = useState(false)

  return (
    <Shelf label="a loop without controls">
      <Video source={clip} isPlaying={isPlaying} isMuted style={{width: 180, height: 240}} />
      <Button
        size="small"
        variant="secondary"
        text={isPlaying ? 'pause' : 'play'}
        onPress={() => setPlaying(!isPlaying)}
      />
    </Shelf>
  )
}

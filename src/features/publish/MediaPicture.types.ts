export type MediaPictureProps = {uri: string; kind: 'image' | 'video'}

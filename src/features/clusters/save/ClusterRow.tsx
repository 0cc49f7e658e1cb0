import {useTranslation} from 'react-i18next'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {CoverPicture} from '@/ui/elements'
import {Row} from './Row'

type ClusterRowProps = {cluster: ClusterSummary; indent?: number; onPress: () => void}

export function ClusterRow({cluster, ...row}: ClusterRowProps) {
  const {t} = useTranslation()
  const {name, elementCount, cover} = cluster

  return (
    <Row
      {...row}
      title={name}
      subtitle={t('cluster.elementCount', {count: elementCount})}
      thumbnail={cover && <CoverPicture cover={cover} />}
    />
  )
}

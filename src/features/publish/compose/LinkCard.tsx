import {useCallback} from 'react'
import {ScrollView, Text, View} from 'react-native'
import {gql} from '@/data/client/requests'
import {LinkPreviewDocument} from '@/data/operations/publishing'
import {useAnswer} from '@/platform/connection/useAnswer'
import {createStyles} from '@/platform/theme'
import {getHostFromUrl} from '@/ui/elements'
import {AppImage} from '@/ui/images'

/** The linked page; only its host until more is known. */
export function LinkCard({url}: {url: string}) {
  const styles = useStyles()
  const preview = useLinkPreview(url)
  const host = getHostFromUrl(url) ?? url

  return (
    <View style={styles.card}>
      {preview && preview.imageUrls.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.pictures}
        >
          {preview.imageUrls.map(uri => (
            <AppImage key={uri} source={uri} contentFit="cover" style={styles.picture} />
          ))}
        </ScrollView>
      )}
      {preview?.text ? (
        <Text numberOfLines={4} style={styles.text}>
          {preview.text}
        </Text>
      ) : null}
      <Text numberOfLines={1} style={styles.source}>
        {preview?.author ? `@${preview.author} · ${host}` : host}
      </Text>
    </View>
  )
}

function useLinkPreview(url: string) {
  const {answer} = useAnswer(useCallback(() => gql(LinkPreviewDocument, {url}), [url]))
  return answer?.linkPreview
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  card: {
    gap: spacing.sm,
    marginHorizontal: spacing.md,
    padding: spacing.md,
    borderRadius: borderRadius.md,
    backgroundColor: colors.elevated,
  },
  pictures: {gap: spacing.xs},
  picture: {width: 96, height: 96, borderRadius: borderRadius.xs},
  text: {...typography.regular, lineHeight: 20, color: colors.primary},
  source: {...typography.caption, color: colors.tertiary},
}))

import {useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {ActivityIndicator, Text, View} from 'react-native'
import {repositories} from '@/data/repositories/repositories'
import {useAnswer} from '@/platform/connection/useAnswer'
import {dismissKeyboard} from '@/platform/device'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {SafeAreaView} from '@/ui/chrome'
import {useLargeText} from '@/ui/layout'
import {readFirst} from '@/ui/top-layer'
import {OnboardingProgressBar} from '../frame/OnboardingProgressBar'
import {TITLE_LIMIT} from '../frame/OnboardingTitle'
import {hasSignupEnded} from '../leaveSignup'
import {ONBOARDING_PROGRESS_TOTAL} from '../state/steps'
import {ContinueButton} from './ContinueButton'
import {REQUIRED_TOPICS, toggleTopic} from './selection'
import {TopicList} from './TopicList'
import {useCompleteSignup} from './useCompleteSignup'

const readTopics = () => repositories.auth.getOnboardingTopics()

/** Ends the sign-up: three topics, and the new user is in. */
export function OnboardingInterestsScreen() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const isLarge = useLargeText()
  const {answer: categories, hasFailed, retry} = useAnswer(readTopics)
  const [selection, setSelection] = useState<readonly string[]>([])
  const {isSubmitting, complete} = useCompleteSignup()
  useEffect(dismissKeyboard, [])

  const heading = (
    <>
      <Text ref={readFirst} role="heading" maxFontSizeMultiplier={TITLE_LIMIT} style={styles.title}>
        {t('onboardingInterests.title')}
      </Text>
      <Text style={styles.subtitle}>{t('onboardingInterests.subtitle')}</Text>
    </>
  )

  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.header}>
        <OnboardingProgressBar milestone={ONBOARDING_PROGRESS_TOTAL} />
      </View>
      {!isLarge && heading}
      <View style={styles.body}>
        {hasFailed && !hasSignupEnded() ? (
          <View style={styles.centred}>
            <Text style={styles.error}>{t('onboardingInterests.loadError')}</Text>
            <Button text={t('common.retry')} variant="secondary" fitContent onPress={retry} />
          </View>
        ) : categories ? (
          <TopicList
            // Large text would leave little of the list.
            heading={isLarge ? heading : null}
            categories={categories}
            selection={selection}
            onToggle={id => setSelection(toggleTopic(selection, id))}
          />
        ) : (
          <View style={styles.centred}>
            <ActivityIndicator size="large" color={colors.tertiary} />
          </View>
        )}
      </View>
      <ContinueButton
        count={selection.length}
        required={REQUIRED_TOPICS}
        isSubmitting={isSubmitting}
        onPress={() => complete(selection)}
      />
    </SafeAreaView>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  page: {backgroundColor: colors.paperBackground},
  // As high as the header of the steps, so that the progress bar stays where it was.
  header: {height: 44, alignItems: 'center', justifyContent: 'center'},
  title: {
    ...typography.heading.xl,
    marginTop: spacing.xl,
    paddingHorizontal: spacing.lg,
    textAlign: 'center',
    color: colors.primary,
  },
  subtitle: {
    ...typography.large,
    lineHeight: 20,
    marginTop: spacing.xxs,
    marginBottom: spacing.md,
    paddingHorizontal: spacing.lg,
    textAlign: 'center',
    color: colors.tertiary,
  },
  body: {flex: 1},
  centred: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
  },
  error: {...typography.large, textAlign: 'center', color: colors.alert},
}))

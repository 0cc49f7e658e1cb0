import {type ReactNode, type Ref, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, Text, type TextInputInstance, type TextInputProps, View} from 'react-native'
import type {TextKey} from '@/i18n/texts'
import {outOfReach} from '@/platform/accessibility'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ChevronRightIcon} from '@/ui/icons'
import {FittingInput} from '@/ui/inputs'
import {EyeOffIcon, EyeOnIcon} from './EyeIcons'
import {FieldError} from './FieldError'

type SettingsInputProps = Omit<TextInputProps, 'style'> & {
  label: string
  labelColor?: string
  /** At the right end of the label's row. Null also takes away the chevron of a pressable field. */
  rightContent?: ReactNode
  /** Inside the field, at its right end. Null shows none at all. */
  rightIcon?: ReactNode
  leftIcon?: ReactNode
  /** Makes a button of the field: it shows its value and cannot be typed into. */
  onPress?: () => void
  inputRef?: Ref<TextInputInstance>
  /** Shown below the field, though not while somebody is still typing there. */
  errorKey?: TextKey
}

/** A labelled field of the settings' forms. */
export function SettingsInput({
  label,
  labelColor,
  rightContent,
  rightIcon,
  leftIcon,
  onPress,
  inputRef,
  errorKey,
  secureTextEntry = false,
  ...inputProps
}: SettingsInputProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const [isTextShown, setTextShown] = useState(false)
  const [isFocused, setFocused] = useState(false)

  const hasChevron = onPress !== undefined && rightContent !== null
  const endIcon =
    rightIcon === undefined && hasChevron ? (
      <ChevronRightIcon size={18} color={colors.tertiary} />
    ) : (
      rightIcon
    )
  const hasEndIcon = Boolean(endIcon)
  const hasToggle = secureTextEntry && !hasEndIcon

  const field = (
    // Phones have text inputs take every touch, unless what is around them lets it pass.
    <View {...outOfReach(onPress !== undefined)} style={styles.field}>
      {leftIcon}
      <FittingInput
        {...inputProps}
        ref={inputRef}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        editable={onPress ? false : inputProps.editable}
        focusable={!onPress}
        secureTextEntry={secureTextEntry && !isTextShown}
        autoCapitalize="none"
        autoCorrect={false}
        accessibilityLabel={label}
        style={[styles.input, (hasEndIcon || hasToggle) && styles.besideIcon]}
      />
      {endIcon}
      {hasToggle && (
        <Pressable
          role="button"
          accessibilityLabel={t(isTextShown ? 'a11y.hidePassword' : 'a11y.showPassword')}
          hitSlop={10}
          onPress={() => setTextShown(!isTextShown)}
        >
          {isTextShown ? (
            <EyeOnIcon size={20} color={colors.primary} />
          ) : (
            <EyeOffIcon size={20} color={colors.primary} />
          )}
        </Pressable>
      )}
    </View>
  )

  return (
    <View>
      <View style={styles.labelRow}>
        <Text style={[styles.label, labelColor !== undefined && {color: labelColor}]}>{label}</Text>
        {rightContent}
      </View>
      {onPress ? (
        <CustomPressable
          // Browsers know of no value of a button.
          accessibilityLabel={[label, inputProps.value || inputProps.placeholder]
            .filter(Boolean)
            .join(', ')}
          onPress={onPress}
        >
          {field}
        </CustomPressable>
      ) : (
        field
      )}
      {errorKey && !isFocused ? <FieldError text={t(errorKey)} /> : null}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  labelRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.xs,
  },
  label: {...typography.regular, color: colors.tertiary},
  field: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: borderRadius.md,
    backgroundColor: colors.sheetBackground,
  },
  input: {
    ...typography.large,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: spacing.xxs,
    color: colors.primary,
  },
  besideIcon: {paddingRight: 0},
}))

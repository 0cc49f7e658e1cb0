import {type ComponentRef, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {ScrollView, Text} from 'react-native'
import {useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {appAlert, useToastStore} from '@/ui/feedback'
import {LinkIcon, PencilIcon, TrashIcon} from '@/ui/icons'
import {
  ActionConfirmationSheet,
  AppSheet,
  SheetFrame,
  SheetMenuModal,
  SheetScrollArea,
  useSheetStore,
} from '@/ui/sheets'
import {Shelf} from '../Shelf'

type SheetName = 'menu' | 'confirmation' | 'tall' | 'bare'

export function SheetsRoom() {
  const {t} = useTranslation()
  const {colors, typography} = useTheme()
  const openSheetCount = useSheetStore(state => state.openSheetCount)
  const [shown, setShown] = useState<SheetName>()
  const close = () => setShown(undefined)
  const list = useRef<ComponentRef<typeof ScrollView>>(null)

  return (
    <>
      <Shelf label={`open sheets: ${openSheetCount}`}>
        {(['menu', 'confirmation', 'tall', 'bare'] as const).map(name => (
          <Button
            key={name}
            size="small"
            variant="secondary"
            text={name}
            onPress={() => setShown(name)}
          />
        ))}
      </Shelf>
      <SheetMenuModal
        visible={shown === 'menu'}
        onClose={close}
        awaitDismiss
        groups={[
          [
            {
              key: 'rename',
              label: 'Open another sheet',
              Icon: PencilIcon,
              onPress: () => setShown('confirmation'),
            },
            {
              key: 'share',
              label: 'Show a toast',
              Icon: LinkIcon,
              onPress: () =>
                useToastStore.getState().showSuccess({text: t('toast.linkCopied'), duration: 3000}),
            },
          ],
          [],
          [
            {
              key: 'delete',
              label: t('common.delete'),
              Icon: TrashIcon,
              destructive: true,
              onPress: () =>
                appAlert(t('common.delete'), undefined, [
                  {text: t('common.cancel'), style: 'cancel'},
                  {
                    text: t('common.delete'),
                    style: 'destructive',
                    onPress: () => setShown('confirmation'),
                  },
                ]),
            },
          ],
        ]}
      />
      <ActionConfirmationSheet
        visible={shown === 'confirmation'}
        title="Block Ada?"
        description={t('errors.pleaseTryAgain')}
        actionLabel={t('common.delete')}
        avatarSeed="ada"
        onClose={close}
        onConfirm={() => appAlert(t('common.delete'))}
      />
      <SheetFrame
        visible={shown === 'tall'}
        onClose={close}
        label="Rows"
        detents={[0.62, 1]}
        scrollableRef={list}
      >
        <SheetScrollArea style={{flex: 1}}>
          <ScrollView ref={list}>
            {Array.from({length: 40}, (_, row) => (
              <Text key={row} style={[typography.large, {padding: 12, color: colors.primary}]}>
                Row {row + 1}
              </Text>
            ))}
          </ScrollView>
        </SheetScrollArea>
      </SheetFrame>
      <AppSheet
        visible={shown === 'bare'}
        onClose={close}
        label="Ways on"
        contentStyle={{padding: 24, gap: 8}}
      >
        <Button text="Go on to the menu" onPress={() => setShown('menu')} />
        <Button
          text="Show a toast above"
          variant="secondary"
          onPress={() => useToastStore.getState().showSuccess({text: t('toast.linkCopied')})}
        />
        <Button
          text="Ask above"
          variant="secondary"
          onPress={() =>
            appAlert(t('common.delete'), undefined, [
              {text: t('common.cancel'), style: 'cancel'},
              {text: t('common.delete'), style: 'destructive', onPress: close},
            ])
          }
        />
      </AppSheet>
    </>
  )
}

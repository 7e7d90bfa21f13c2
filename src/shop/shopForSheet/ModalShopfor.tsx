import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { testSelector } from '../../components/testSelector';
import type { ShopService } from '../../core/shop/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import BuyerRow from './BuyerRow';
import PersonForm from './PersonForm';
import ProductPrice from './ProductPrice';
import { useShopFor } from './useShopFor';

interface Props {
  refShopFor: Ref<SheetHandle>;
  serviceItem: ShopService;
  hideModalShopfor: () => void;
  /** Loads the product anew, after its persons have changed. */
  getServiceItem?: () => void;
}

const doNothing = () => undefined;

/** Asks for whom a product is, and puts it into the cart for this person. */
export default function ModalShopfor(props: Props) {
  const { refShopFor, serviceItem: item, hideModalShopfor, getServiceItem = doNothing } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { buyers, choice, chosen, isForm, form, ...shopFor } = useShopFor({
    item,
    close: hideModalShopfor,
    reload: getServiceItem,
  });
  const isStep = choice.is === 'other' || choice.is === 'editing';
  const title = t(choice.is === 'editing' ? 'cart_and_shop.edit_shopping_profile' : 'cart_and_shop.gene_decoding_for');

  return (
    <Sheet
      ref={refShopFor}
      title={title}
      isTitleHidden={!isStep}
      onStepBack={isStep ? shopFor.reset : undefined}
      header={
        !isStep && (
          <>
            <ProductPrice item={item} buyer={chosen && buyers.find(({ id }) => id === chosen.id)} />
            <Text style={[Fonts.text20Semi, styles.title]}>{title}</Text>
          </>
        )
      }
      footer={
        <Button
          title={t('select')}
          disabled={!shopFor.canSelect}
          loading={shopFor.isBusy}
          onPress={shopFor.select}
          testID="button-select"
        />
      }
      onClose={shopFor.reset}
      contentStyle={styles.content}
      testID="shop-for-sheet"
    >
      {isForm ? (
        <PersonForm {...form} />
      ) : (
        <View role="radiogroup" {...testSelector('list-shopping-profiles')}>
          {buyers.map((buyer) => (
            <BuyerRow
              key={buyer.id}
              buyer={buyer}
              isChosen={buyer.id === chosen?.id}
              onChoose={() => shopFor.choose(buyer)}
              onEdit={() => shopFor.edit(buyer)}
              onDelete={() => shopFor.remove(buyer)}
            />
          ))}
          <Touchable
            style={styles.other}
            onPress={shopFor.addOther}
            eventName={AnalyticTracking.shopV2.SELECT_OTHER_SHOPPING_PROFILE}
            testID="buyer-other"
          >
            <Text style={Fonts.text16Semi}>{t('cart_and_shop.other')}</Text>
          </Touchable>
        </View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: scale(24), marginBottom: scale(12), marginHorizontal: 20 },
  content: { paddingHorizontal: 20, paddingBottom: scale(20) },
  other: {
    minHeight: scale(52),
    justifyContent: 'center',
    paddingHorizontal: scale(16),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(8),
  },
});

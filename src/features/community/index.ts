export {useLiftedSellerCard} from './shop/carousel/liftedSellerCard'
export {SellerCardFrame, SellerCardName} from './shop/carousel/SellerCardFace'
export {SELLER_CARD_NAME_INSET, SELLER_CARD_RADIUS} from './shop/carousel/sellerCards'

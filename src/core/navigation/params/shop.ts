export interface ShopParams {
  SearchProduct: undefined;
}

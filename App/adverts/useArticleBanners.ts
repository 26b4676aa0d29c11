/** Whether banner adverts stand between the listings. Nothing serves any yet, so nobody is asked for consent either. */
export const useArticleBanners = () => false

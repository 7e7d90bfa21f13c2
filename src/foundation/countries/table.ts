// Made by `npm run countries`: change pictures/countries.ts, not this file.
import type { ImageSourcePropType } from 'react-native';

/**
 * The objects are shared by the lists of all languages: `sorted` copies the array, not the
 * entries, so a change to one entry would show in each list. In the table `image` is a getter, so
 * spreading an entry or turning it into JSON reads it and loads that flag.
 */
export interface CountryEntry {
  /**
   * The English name, which `countryName` falls back to for a language it has no name for.
   * `findCountries` looks in it whatever the language, so "germany" finds Đức in the Vietnamese
   * list too.
   */
  label: string;
  /**
   * Shown and sorted by when the language is "vi". A search in another language doesn't look here:
   * "duc" finds Germany in the Vietnamese list but not in the English one.
   */
  vi: string;
  /**
   * Used for the exact language "zh-CN". `countryName` looks the language up as a key, so "zh" or
   * "zh-TW" would get `label` instead.
   */
  zh: string;
  /** The two-letter code. */
  iso2: string;
  /**
   * A "+" and one to four digits without spaces, compared as a whole by `countryOfDialCode`.
   * `countryOfNumber` cuts at most five characters from a number, the "+" included, so a longer
   * code would not be recognised there. Codes are not unique: Canada and the United States both
   * have "+1".
   */
  dialCode: string;
  /** The flag. */
  image: ImageSourcePropType;
}

/** By name. A flag is registered only when it is first shown. */
export const countries: readonly CountryEntry[] = [
  {
    label: 'Afghanistan',
    vi: 'Afghanistan',
    zh: '阿富汗',
    iso2: 'AF',
    dialCode: '+93',
    // `sorted` copies references to the entries, and `findCountries` and `countryName` take only
    // the text fields out of them. None of them reads this getter, so sorting and searching load
    // no flag.
    get image(): ImageSourcePropType {
      // The bundler needs a literal path in `require`, so the path can't be put together from
      // `iso2` at run time and is spelled out, with the code in small letters. Reading it again
      // gives the same asset, because a module is run once and then kept.
      return require('../../assets/flags/af.png');
    },
  },
  {
    label: 'Aland',
    vi: 'Quần đảo Åland',
    zh: '奥兰群岛',
    iso2: 'AX',
    dialCode: '+358',
    // Stands before Finland in the table and shares "+358" with it. Without "FI" in
    // `mainCountries`, `countryOfDialCode` would take the first of the two and answer Aland. The
    // tests expect this label right after Afghanistan in the English list.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ax.png');
    },
  },
  {
    label: 'Albania',
    vi: 'Albania',
    zh: '阿尔巴尼亚',
    iso2: 'AL',
    dialCode: '+355',
    // A three-digit code is met at the second cut of `countryOfNumber`: a number that begins
    // "+35569" is tried as "+3556", which no entry has, and then as "+355".
    get image(): ImageSourcePropType {
      return require('../../assets/flags/al.png');
    },
  },
  {
    label: 'Algeria',
    vi: 'Algeria',
    zh: '阿尔及利亚',
    iso2: 'DZ',
    dialCode: '+213',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/dz.png');
    },
  },
  {
    label: 'American Samoa',
    vi: 'Samoa thuộc Mỹ',
    zh: '美属萨摩亚',
    iso2: 'AS',
    dialCode: '+1684',
    // A number that begins "+1684" is tried as "+1684", "+168", "+16" and "+1", in that order. The
    // first cut matches here. Were the short cuts tried first, "+1" would match and the answer
    // would be the United States; the same holds for the other four-digit codes that begin with
    // "+1".
    get image(): ImageSourcePropType {
      return require('../../assets/flags/as.png');
    },
  },
  {
    label: 'Andorra',
    vi: 'Andorra',
    zh: '安道尔',
    iso2: 'AD',
    dialCode: '+376',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ad.png');
    },
  },
  {
    label: 'Angola',
    vi: 'Angola',
    zh: '安哥拉',
    iso2: 'AO',
    dialCode: '+244',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ao.png');
    },
  },
  {
    label: 'Anguilla',
    vi: 'Anguilla',
    zh: '安圭拉',
    iso2: 'AI',
    dialCode: '+1264',
    // The digits "264" are also the whole code of Namibia. A search for "264" finds both, since
    // the text may stand anywhere in a dial code; "+264" finds Namibia alone, because here a "1"
    // follows the plus.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ai.png');
    },
  },
  {
    label: 'Antigua and Barbuda',
    vi: 'Antigua và Barbuda',
    zh: '安提瓜和巴布达',
    iso2: 'AG',
    dialCode: '+1268',
    // The Vietnamese name has "và" for "and". "antigua and" still finds the entry in the
    // Vietnamese list, as the English label is searched there too.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ag.png');
    },
  },
  {
    label: 'Argentina',
    vi: 'Argentina',
    zh: '阿根廷',
    iso2: 'AR',
    dialCode: '+54',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ar.png');
    },
  },
  {
    label: 'Armenia',
    vi: 'Armenia',
    zh: '亚美尼亚',
    iso2: 'AM',
    dialCode: '+374',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/am.png');
    },
  },
  {
    label: 'Aruba',
    vi: 'Aruba',
    zh: '阿鲁巴',
    iso2: 'AW',
    dialCode: '+297',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/aw.png');
    },
  },
  {
    label: 'Australia',
    vi: 'Úc',
    zh: '澳大利亚',
    iso2: 'AU',
    dialCode: '+61',
    // One of three entries with "+61", beside Christmas Island and the Cocos Islands. It is the
    // first of them in the table, but "AU" in `mainCountries` keeps the answer for "+61" from
    // depending on that order. In Vietnamese "uc" finds Úc and also Đức, which holds the same
    // letters.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/au.png');
    },
  },
  {
    label: 'Austria',
    vi: 'Áo',
    zh: '奥地利',
    iso2: 'AT',
    dialCode: '+43',
    // The two-letter code is "AT"; "AU" is Australia's. Typing "au" lists both countries all the
    // same, because both labels begin with these letters.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/at.png');
    },
  },
  {
    label: 'Azerbaijan',
    vi: 'Azerbaijan',
    zh: '阿塞拜疆',
    iso2: 'AZ',
    dialCode: '+994',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/az.png');
    },
  },
  {
    label: 'Bahamas',
    vi: 'Bahamas',
    zh: '巴哈马',
    iso2: 'BS',
    dialCode: '+1242',
    // Not to be mixed up with "+242", the Republic of the Congo. `countryOfNumber` keeps the "+"
    // in each cut, so "+1242..." and "+242..." can't be taken for one another, while a search for
    // the bare "242" lists both.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bs.png');
    },
  },
  {
    label: 'Bahrain',
    vi: 'Bahrain',
    zh: '巴林',
    iso2: 'BH',
    dialCode: '+973',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bh.png');
    },
  },
  {
    label: 'Bangladesh',
    vi: 'Bangladesh',
    zh: '孟加拉国',
    iso2: 'BD',
    dialCode: '+880',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bd.png');
    },
  },
  {
    label: 'Barbados',
    vi: 'Barbados',
    zh: '巴巴多斯',
    iso2: 'BB',
    dialCode: '+1246',
    // A number that begins "+1246" is settled by the first, five-character cut. The British Indian
    // Ocean Territory has "+246", so its numbers fail at five characters and match at four.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bb.png');
    },
  },
  {
    label: 'Belarus',
    vi: 'Belarus',
    zh: '白俄罗斯',
    iso2: 'BY',
    dialCode: '+375',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/by.png');
    },
  },
  {
    label: 'Belgium',
    vi: 'Bỉ',
    zh: '比利时',
    iso2: 'BE',
    dialCode: '+32',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/be.png');
    },
  },
  {
    label: 'Belize',
    vi: 'Belize',
    zh: '伯利兹',
    iso2: 'BZ',
    dialCode: '+501',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bz.png');
    },
  },
  {
    label: 'Benin',
    vi: 'Benin',
    zh: '贝宁',
    iso2: 'BJ',
    dialCode: '+229',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bj.png');
    },
  },
  {
    label: 'Bermuda',
    vi: 'Bermuda',
    zh: '百慕大',
    iso2: 'BM',
    dialCode: '+1441',
    // "+1441" holds "44" but not "+44". A search for "44" therefore lists Bermuda beside the
    // United Kingdom, and a search for "+44" leaves it out.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bm.png');
    },
  },
  {
    label: 'Bhutan',
    vi: 'Bhutan',
    zh: '不丹',
    iso2: 'BT',
    dialCode: '+975',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bt.png');
    },
  },
  {
    label: 'Bolivia',
    vi: 'Bolivia',
    zh: '玻利维亚',
    iso2: 'BO',
    dialCode: '+591',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bo.png');
    },
  },
  {
    label: 'Bonaire',
    vi: 'Ca-ri-bê Hà Lan',
    zh: '荷属加勒比区',
    iso2: 'BQ',
    dialCode: '+5997',
    // The Vietnamese and Chinese names speak of the Dutch Caribbean, so in Vietnamese the entry is
    // sorted under C and not under B. "bonaire" finds it in each language through the label. Its
    // code is "+5997"; no entry has the bare "+599", so that code alone gives `undefined`.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bq.png');
    },
  },
  {
    label: 'Bosnia and Herzegovina',
    vi: 'Bosnia và Herzegovina',
    zh: '波斯尼亚和黑塞哥维那',
    iso2: 'BA',
    dialCode: '+387',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ba.png');
    },
  },
  {
    label: 'Botswana',
    vi: 'Botswana',
    zh: '博茨瓦纳',
    iso2: 'BW',
    dialCode: '+267',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bw.png');
    },
  },
  {
    label: 'Brazil',
    vi: 'Brazil',
    zh: '巴西',
    iso2: 'BR',
    dialCode: '+55',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/br.png');
    },
  },
  {
    label: 'British Indian Ocean Territory',
    vi: 'Lãnh thổ Ấn Độ Dương thuộc Anh',
    zh: '英属印度洋领地',
    iso2: 'IO',
    dialCode: '+246',
    // "india" finds this entry as well as India, because "Indian" holds the whole text. In
    // Vietnamese "an do" does the same with Ấn Độ, which is part of the longer name.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/io.png');
    },
  },
  {
    label: 'British Virgin Islands',
    vi: 'Quần đảo Virgin thuộc Anh',
    zh: '英属维尔京群岛',
    iso2: 'VG',
    dialCode: '+1284',
    // "+1284" ends in "84", so a search for "84" without the plus lists these islands beside
    // Vietnam. The test for "+84" expects Vietnam alone, which works because the plus is part of
    // the compared text.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/vg.png');
    },
  },
  {
    label: 'Brunei',
    vi: 'Brunei',
    zh: '文莱',
    iso2: 'BN',
    dialCode: '+673',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bn.png');
    },
  },
  {
    label: 'Bulgaria',
    vi: 'Bulgaria',
    zh: '保加利亚',
    iso2: 'BG',
    dialCode: '+359',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bg.png');
    },
  },
  {
    label: 'Burkina Faso',
    vi: 'Burkina Faso',
    zh: '布基纳法索',
    iso2: 'BF',
    dialCode: '+226',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bf.png');
    },
  },
  {
    label: 'Burundi',
    vi: 'Burundi',
    zh: '布隆迪',
    iso2: 'BI',
    dialCode: '+257',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bi.png');
    },
  },
  {
    label: 'Cabo Verde',
    vi: 'Cape Verde',
    zh: '佛得角',
    iso2: 'CV',
    dialCode: '+238',
    // The Vietnamese name is "Cape Verde", so "cape" finds the entry in the Vietnamese list only,
    // while "cabo" and "verde" find it in each language.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cv.png');
    },
  },
  {
    label: 'Cambodia',
    vi: 'Campuchia',
    zh: '柬埔寨',
    iso2: 'KH',
    dialCode: '+855',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kh.png');
    },
  },
  {
    label: 'Cameroon',
    vi: 'Cameroon',
    zh: '喀麦隆',
    iso2: 'CM',
    dialCode: '+237',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cm.png');
    },
  },
  {
    label: 'Canada',
    vi: 'Canada',
    zh: '加拿大',
    iso2: 'CA',
    dialCode: '+1',
    // Comes before the United States in the table and shares "+1" with it; "US" in `mainCountries`
    // decides for the latter. A number that begins "+1416" matches no longer code, ends at "+1"
    // and so gives the United States, too. Only a choice by name or by "CA" leads to Canada.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ca.png');
    },
  },
  {
    label: 'Cayman Islands',
    vi: 'Quần đảo Cayman',
    zh: '开曼群岛',
    iso2: 'KY',
    dialCode: '+1345',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ky.png');
    },
  },
  {
    label: 'Central African Republic',
    vi: 'Cộng hòa Trung Phi',
    zh: '中非共和国',
    iso2: 'CF',
    dialCode: '+236',
    // "trung" in the Vietnamese list finds both this entry, Cộng hòa Trung Phi, and China, Trung
    // Quốc. A name is searched from any position, not only from its first letter.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cf.png');
    },
  },
  {
    label: 'Chad',
    vi: 'Chad',
    zh: '乍得',
    iso2: 'TD',
    dialCode: '+235',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/td.png');
    },
  },
  {
    label: 'Chile',
    vi: 'Chile',
    zh: '智利',
    iso2: 'CL',
    dialCode: '+56',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cl.png');
    },
  },
  {
    label: 'China',
    vi: 'Trung Quốc',
    zh: '中国',
    iso2: 'CN',
    dialCode: '+86',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cn.png');
    },
  },
  {
    label: 'Christmas Island',
    vi: 'Đảo Giáng Sinh',
    zh: '圣诞岛',
    iso2: 'CX',
    dialCode: '+61',
    // Shares "+61" with Australia, which `mainCountries` names for that code. This entry is
    // reached by its name or by "CX", not by a number.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cx.png');
    },
  },
  {
    label: 'Cocos (Keeling) Islands',
    vi: 'Quần đảo Cocos (Keeling)',
    zh: '科科斯（基林）群岛',
    iso2: 'CC',
    dialCode: '+61',
    // The brackets are ordinary characters: `findCountries` compares with `includes` and builds no
    // pattern from the typed text, so an unfinished "cocos (" is a valid search.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cc.png');
    },
  },
  {
    label: 'Colombia',
    vi: 'Colombia',
    zh: '哥伦比亚',
    iso2: 'CO',
    dialCode: '+57',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/co.png');
    },
  },
  {
    label: 'Comoros',
    vi: 'Comoros',
    zh: '科摩罗',
    iso2: 'KM',
    dialCode: '+269',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/km.png');
    },
  },
  {
    label: 'Cook Islands',
    vi: 'Quần đảo Cook',
    zh: '库克群岛',
    iso2: 'CK',
    dialCode: '+682',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ck.png');
    },
  },
  {
    label: 'Costa Rica',
    vi: 'Costa Rica',
    zh: '哥斯达黎加',
    iso2: 'CR',
    dialCode: '+506',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cr.png');
    },
  },
  {
    label: 'Croatia',
    vi: 'Croatia',
    zh: '克罗地亚',
    iso2: 'HR',
    dialCode: '+385',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/hr.png');
    },
  },
  {
    label: 'Cuba',
    vi: 'Cuba',
    zh: '古巴',
    iso2: 'CU',
    dialCode: '+53',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cu.png');
    },
  },
  {
    label: 'Curacao',
    vi: 'Curaçao',
    zh: '库拉索',
    iso2: 'CW',
    dialCode: '+5999',
    // The label goes without the cedilla that the Vietnamese name has. Search removes accents on
    // both sides, so "curaçao" and "curacao" both find it. "+5999" differs from Bonaire's "+5997"
    // in the last digit, which is why `countryOfNumber` has to look at four digits here.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cw.png');
    },
  },
  {
    label: 'Cyprus',
    vi: 'Síp',
    zh: '塞浦路斯',
    iso2: 'CY',
    dialCode: '+357',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cy.png');
    },
  },
  {
    label: 'Czechia',
    vi: 'Séc',
    zh: '捷克',
    iso2: 'CZ',
    dialCode: '+420',
    // "czech r" is not part of "Czechia"; it is found through "Czech Republic" in `otherNames`.
    // Those names count from their first letter on, so "republic" alone doesn't bring up this
    // country.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cz.png');
    },
  },
  {
    label: 'Democratic Republic of the Congo',
    vi: 'Congo - Kinshasa',
    zh: '刚果（金）',
    iso2: 'CD',
    dialCode: '+243',
    // "drc" finds it through `otherNames`. "kinshasa" is part of the Vietnamese name only and
    // finds nothing in the English list. The code "CD" has to be kept apart from "CG", the other
    // Congo.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cd.png');
    },
  },
  {
    label: 'Denmark',
    vi: 'Đan Mạch',
    zh: '丹麦',
    iso2: 'DK',
    dialCode: '+45',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/dk.png');
    },
  },
  {
    label: 'Djibouti',
    vi: 'Djibouti',
    zh: '吉布提',
    iso2: 'DJ',
    dialCode: '+253',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/dj.png');
    },
  },
  {
    label: 'Dominica',
    vi: 'Dominica',
    zh: '多米尼克',
    iso2: 'DM',
    dialCode: '+1767',
    // "dominica" also finds the Dominican Republic, whose label begins with the same letters. In
    // Chinese the two names part at the fourth character, 克 here and 加 there, so the full name
    // finds one of them.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/dm.png');
    },
  },
  {
    label: 'Dominican Republic',
    vi: 'Cộng hòa Dominica',
    zh: '多米尼加共和国',
    iso2: 'DO',
    dialCode: '+1809',
    // In the Vietnamese list this stands under C, as Cộng hòa Dominica, far from Dominica itself.
    // Its code is "+1809", so a number that begins this way is matched before "+1" is tried.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/do.png');
    },
  },
  {
    label: 'East Timor',
    vi: 'Timor-Leste',
    zh: '东帝汶',
    iso2: 'TL',
    dialCode: '+670',
    // "+670" is also the end of "+1670", the code of the Northern Mariana Islands: "670" lists
    // both and "+670" only this one. "leste" finds it in Vietnamese, where the name is
    // Timor-Leste.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tl.png');
    },
  },
  {
    label: 'Ecuador',
    vi: 'Ecuador',
    zh: '厄瓜多尔',
    iso2: 'EC',
    dialCode: '+593',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ec.png');
    },
  },
  {
    label: 'Egypt',
    vi: 'Ai Cập',
    zh: '埃及',
    iso2: 'EG',
    dialCode: '+20',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/eg.png');
    },
  },
  {
    label: 'El Salvador',
    vi: 'El Salvador',
    zh: '萨尔瓦多',
    iso2: 'SV',
    dialCode: '+503',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sv.png');
    },
  },
  {
    label: 'Equatorial Guinea',
    vi: 'Guinea Xích Đạo',
    zh: '赤道几内亚',
    iso2: 'GQ',
    dialCode: '+240',
    // "guinea" lists this entry with Guinea, Guinea-Bissau and Papua New Guinea. There is no
    // ranking of better matches: results keep the order of the sorted list, so in English
    // Equatorial Guinea comes before Guinea.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gq.png');
    },
  },
  {
    label: 'Eritrea',
    vi: 'Eritrea',
    zh: '厄立特里亚',
    iso2: 'ER',
    dialCode: '+291',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/er.png');
    },
  },
  {
    label: 'Estonia',
    vi: 'Estonia',
    zh: '爱沙尼亚',
    iso2: 'EE',
    dialCode: '+372',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ee.png');
    },
  },
  {
    label: 'Eswatini',
    vi: 'Eswatini',
    zh: '斯威士兰',
    iso2: 'SZ',
    dialCode: '+268',
    // "+268" and the "+1268" of Antigua and Barbuda differ by the leading "1". As dial codes are
    // compared whole, `countryOfDialCode` never confuses them.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sz.png');
    },
  },
  {
    label: 'Ethiopia',
    vi: 'Ethiopia',
    zh: '埃塞俄比亚',
    iso2: 'ET',
    dialCode: '+251',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/et.png');
    },
  },
  {
    label: 'Falkland Islands',
    vi: 'Quần đảo Falkland',
    zh: '福克兰群岛',
    iso2: 'FK',
    dialCode: '+500',
    // Shares "+500" with South Georgia and the South Sandwich Islands, and `mainCountries` has no
    // line for that code. The answer is therefore `sharing[0]`, the first in table order, which is
    // this entry; here the order of the table matters.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fk.png');
    },
  },
  {
    label: 'Faroe Islands',
    vi: 'Quần đảo Faroe',
    zh: '法罗群岛',
    iso2: 'FO',
    dialCode: '+298',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fo.png');
    },
  },
  {
    label: 'Fiji',
    vi: 'Fiji',
    zh: '斐济',
    iso2: 'FJ',
    dialCode: '+679',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fj.png');
    },
  },
  {
    label: 'Finland',
    vi: 'Phần Lan',
    zh: '芬兰',
    iso2: 'FI',
    dialCode: '+358',
    // The answer for "+358", although Aland comes first in the table, because `mainCountries`
    // names "FI".
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fi.png');
    },
  },
  {
    label: 'France',
    vi: 'Pháp',
    zh: '法国',
    iso2: 'FR',
    dialCode: '+33',
    // In Vietnamese "phap" finds Pháp together with French Guiana and French Polynesia, whose
    // names end in "thuộc Pháp". In English "france" finds this entry without those two, as their
    // labels say "French".
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fr.png');
    },
  },
  {
    label: 'French Guiana',
    vi: 'Guiana thuộc Pháp',
    zh: '法属圭亚那',
    iso2: 'GF',
    dialCode: '+594',
    // The English labels tell "Guiana" from "Guyana". In Chinese 圭亚那, the full name of Guyana, is
    // also part of 法属圭亚那, so that search gives both.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gf.png');
    },
  },
  {
    label: 'French Polynesia',
    vi: 'Polynesia thuộc Pháp',
    zh: '法属波利尼西亚',
    iso2: 'PF',
    dialCode: '+689',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pf.png');
    },
  },
  {
    label: 'Gabon',
    vi: 'Gabon',
    zh: '加蓬',
    iso2: 'GA',
    dialCode: '+241',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ga.png');
    },
  },
  {
    label: 'Gambia',
    vi: 'Gambia',
    zh: '冈比亚',
    iso2: 'GM',
    dialCode: '+220',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gm.png');
    },
  },
  {
    label: 'Georgia',
    vi: 'Georgia',
    zh: '格鲁吉亚',
    iso2: 'GE',
    dialCode: '+995',
    // "georgia" also finds South Georgia and the South Sandwich Islands, in English as in
    // Vietnamese, since both names hold the word.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ge.png');
    },
  },
  {
    label: 'Germany',
    vi: 'Đức',
    zh: '德国',
    iso2: 'DE',
    dialCode: '+49',
    // The tests look for this entry by "duc" and "germany" in Vietnamese and by 德国 in Chinese. The
    // first needs `removeAccents` to turn "Đ" into "d", although "Đ" is a letter of its own and
    // not a D with a separable accent.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/de.png');
    },
  },
  {
    label: 'Ghana',
    vi: 'Ghana',
    zh: '加纳',
    iso2: 'GH',
    dialCode: '+233',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gh.png');
    },
  },
  {
    label: 'Gibraltar',
    vi: 'Gibraltar',
    zh: '直布罗陀',
    iso2: 'GI',
    dialCode: '+350',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gi.png');
    },
  },
  {
    label: 'Greece',
    vi: 'Hy Lạp',
    zh: '希腊',
    iso2: 'GR',
    dialCode: '+30',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gr.png');
    },
  },
  {
    label: 'Greenland',
    vi: 'Greenland',
    zh: '格陵兰',
    iso2: 'GL',
    dialCode: '+299',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gl.png');
    },
  },
  {
    label: 'Grenada',
    vi: 'Grenada',
    zh: '格林纳达',
    iso2: 'GD',
    dialCode: '+1473',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gd.png');
    },
  },
  {
    label: 'Guadeloupe',
    vi: 'Guadeloupe',
    zh: '瓜德罗普',
    iso2: 'GP',
    dialCode: '+590',
    // One of three entries with "+590", beside Saint Barthelemy and Saint Martin. `mainCountries`
    // names "GP" for the code, so a number that begins "+590" gives Guadeloupe.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gp.png');
    },
  },
  {
    label: 'Guam',
    vi: 'Guam',
    zh: '关岛',
    iso2: 'GU',
    dialCode: '+1671',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gu.png');
    },
  },
  {
    label: 'Guatemala',
    vi: 'Guatemala',
    zh: '危地马拉',
    iso2: 'GT',
    dialCode: '+502',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gt.png');
    },
  },
  {
    label: 'Guernsey',
    vi: 'Guernsey',
    zh: '根西岛',
    iso2: 'GG',
    dialCode: '+44',
    // First in the table of the four entries with "+44", before the Isle of Man, Jersey and the
    // United Kingdom. Without "GB" in `mainCountries` each British number would be shown as one
    // from Guernsey.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gg.png');
    },
  },
  {
    label: 'Guinea',
    vi: 'Guinea',
    zh: '几内亚',
    iso2: 'GN',
    dialCode: '+224',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gn.png');
    },
  },
  {
    label: 'Guinea-Bissau',
    vi: 'Guinea-Bissau',
    zh: '几内亚比绍',
    iso2: 'GW',
    dialCode: '+245',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gw.png');
    },
  },
  {
    label: 'Guyana',
    vi: 'Guyana',
    zh: '圭亚那',
    iso2: 'GY',
    dialCode: '+592',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gy.png');
    },
  },
  {
    label: 'Haiti',
    vi: 'Haiti',
    zh: '海地',
    iso2: 'HT',
    dialCode: '+509',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ht.png');
    },
  },
  {
    label: 'Honduras',
    vi: 'Honduras',
    zh: '洪都拉斯',
    iso2: 'HN',
    dialCode: '+504',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/hn.png');
    },
  },
  {
    label: 'Hong Kong',
    vi: 'Hồng Kông',
    zh: '香港',
    iso2: 'HK',
    dialCode: '+852',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/hk.png');
    },
  },
  {
    label: 'Hungary',
    vi: 'Hungary',
    zh: '匈牙利',
    iso2: 'HU',
    dialCode: '+36',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/hu.png');
    },
  },
  {
    label: 'Iceland',
    vi: 'Iceland',
    zh: '冰岛',
    iso2: 'IS',
    dialCode: '+354',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/is.png');
    },
  },
  {
    label: 'India',
    vi: 'Ấn Độ',
    zh: '印度',
    iso2: 'IN',
    dialCode: '+91',
    // In the Vietnamese alphabet Â is a letter after A, so a Vietnamese collator puts Ấn Độ behind
    // names such as Afghanistan. This is why `sorted` compares by the language and not by
    // character codes.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/in.png');
    },
  },
  {
    label: 'Indonesia',
    vi: 'Indonesia',
    zh: '印度尼西亚',
    iso2: 'ID',
    dialCode: '+62',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/id.png');
    },
  },
  {
    label: 'Iran',
    vi: 'Iran',
    zh: '伊朗',
    iso2: 'IR',
    dialCode: '+98',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ir.png');
    },
  },
  {
    label: 'Iraq',
    vi: 'Iraq',
    zh: '伊拉克',
    iso2: 'IQ',
    dialCode: '+964',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/iq.png');
    },
  },
  {
    label: 'Ireland',
    vi: 'Ireland',
    zh: '爱尔兰',
    iso2: 'IE',
    dialCode: '+353',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ie.png');
    },
  },
  {
    label: 'Isle of Man',
    vi: 'Đảo Man',
    zh: '马恩岛',
    iso2: 'IM',
    dialCode: '+44',
    // "man" is a poor search for this entry: it also finds Germany, Oman and Romania, among
    // others. "isle" or the code "IM" narrows it down.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/im.png');
    },
  },
  {
    label: 'Israel',
    vi: 'Israel',
    zh: '以色列',
    iso2: 'IL',
    dialCode: '+972',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/il.png');
    },
  },
  {
    label: 'Italy',
    vi: 'Italy',
    zh: '意大利',
    iso2: 'IT',
    dialCode: '+39',
    // "Ý" in `otherNames` becomes a bare "y" once accents are removed. Whoever types "Ý" gets
    // Italy, but also countries such as Kenya, because a "y" anywhere in a name matches.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/it.png');
    },
  },
  {
    label: 'Ivory Coast',
    vi: 'Côte d’Ivoire',
    zh: '科特迪瓦',
    iso2: 'CI',
    dialCode: '+225',
    // The Vietnamese list has the French name, so there "cote" finds the entry and it is sorted
    // near the other names in C. The English list knows it by "ivory" and "coast".
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ci.png');
    },
  },
  {
    label: 'Jamaica',
    vi: 'Jamaica',
    zh: '牙买加',
    iso2: 'JM',
    dialCode: '+1876',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/jm.png');
    },
  },
  {
    label: 'Japan',
    vi: 'Nhật Bản',
    zh: '日本',
    iso2: 'JP',
    dialCode: '+81',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/jp.png');
    },
  },
  {
    label: 'Jersey',
    vi: 'Jersey',
    zh: '泽西岛',
    iso2: 'JE',
    dialCode: '+44',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/je.png');
    },
  },
  {
    label: 'Jordan',
    vi: 'Jordan',
    zh: '约旦',
    iso2: 'JO',
    dialCode: '+962',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/jo.png');
    },
  },
  {
    label: 'Kazakhstan',
    vi: 'Kazakhstan',
    zh: '哈萨克斯坦',
    iso2: 'KZ',
    dialCode: '+7',
    // Shares "+7" with Russia, which `mainCountries` prefers although Kazakhstan comes first in
    // the table. A number is tried down to "+7", its first two characters, and so gives Russia.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kz.png');
    },
  },
  {
    label: 'Kenya',
    vi: 'Kenya',
    zh: '肯尼亚',
    iso2: 'KE',
    dialCode: '+254',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ke.png');
    },
  },
  {
    label: 'Kiribati',
    vi: 'Kiribati',
    zh: '基里巴斯',
    iso2: 'KI',
    dialCode: '+686',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ki.png');
    },
  },
  {
    label: 'Kosovo',
    vi: 'Kosovo',
    zh: '科索沃',
    iso2: 'XK',
    dialCode: '+383',
    // "XK" is not an officially assigned ISO 3166 code but one in common use for Kosovo. A check
    // of `iso2` against the official list would reject this entry.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/xk.png');
    },
  },
  {
    label: 'Kuwait',
    vi: 'Kuwait',
    zh: '科威特',
    iso2: 'KW',
    dialCode: '+965',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kw.png');
    },
  },
  {
    label: 'Kyrgyzstan',
    vi: 'Kyrgyzstan',
    zh: '吉尔吉斯斯坦',
    iso2: 'KG',
    dialCode: '+996',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kg.png');
    },
  },
  {
    label: 'Laos',
    vi: 'Lào',
    zh: '老挝',
    iso2: 'LA',
    dialCode: '+856',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/la.png');
    },
  },
  {
    label: 'Latvia',
    vi: 'Latvia',
    zh: '拉脱维亚',
    iso2: 'LV',
    dialCode: '+371',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lv.png');
    },
  },
  {
    label: 'Lebanon',
    vi: 'Li-băng',
    zh: '黎巴嫩',
    iso2: 'LB',
    dialCode: '+961',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lb.png');
    },
  },
  {
    label: 'Lesotho',
    vi: 'Lesotho',
    zh: '莱索托',
    iso2: 'LS',
    dialCode: '+266',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ls.png');
    },
  },
  {
    label: 'Liberia',
    vi: 'Liberia',
    zh: '利比里亚',
    iso2: 'LR',
    dialCode: '+231',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lr.png');
    },
  },
  {
    label: 'Libya',
    vi: 'Libya',
    zh: '利比亚',
    iso2: 'LY',
    dialCode: '+218',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ly.png');
    },
  },
  {
    label: 'Liechtenstein',
    vi: 'Liechtenstein',
    zh: '列支敦士登',
    iso2: 'LI',
    dialCode: '+423',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/li.png');
    },
  },
  {
    label: 'Lithuania',
    vi: 'Litva',
    zh: '立陶宛',
    iso2: 'LT',
    dialCode: '+370',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lt.png');
    },
  },
  {
    label: 'Luxembourg',
    vi: 'Luxembourg',
    zh: '卢森堡',
    iso2: 'LU',
    dialCode: '+352',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lu.png');
    },
  },
  {
    label: 'Macao',
    vi: 'Macao',
    zh: '澳门',
    iso2: 'MO',
    dialCode: '+853',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mo.png');
    },
  },
  {
    label: 'Madagascar',
    vi: 'Madagascar',
    zh: '马达加斯加',
    iso2: 'MG',
    dialCode: '+261',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mg.png');
    },
  },
  {
    label: 'Malawi',
    vi: 'Malawi',
    zh: '马拉维',
    iso2: 'MW',
    dialCode: '+265',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mw.png');
    },
  },
  {
    label: 'Malaysia',
    vi: 'Malaysia',
    zh: '马来西亚',
    iso2: 'MY',
    dialCode: '+60',
    // The code "MY" reads like the Vietnamese "Mỹ" without its accent. "my" in the Vietnamese list
    // therefore brings up Malaysia through its code, beside the United States through its name.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/my.png');
    },
  },
  {
    label: 'Maldives',
    vi: 'Maldives',
    zh: '马尔代夫',
    iso2: 'MV',
    dialCode: '+960',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mv.png');
    },
  },
  {
    label: 'Mali',
    vi: 'Mali',
    zh: '马里',
    iso2: 'ML',
    dialCode: '+223',
    // "mali" is also found inside "Somalia". As nothing puts exact matches first, it is the order
    // by name that places Mali above it in the English list.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ml.png');
    },
  },
  {
    label: 'Malta',
    vi: 'Malta',
    zh: '马耳他',
    iso2: 'MT',
    dialCode: '+356',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mt.png');
    },
  },
  {
    label: 'Marshall Islands',
    vi: 'Quần đảo Marshall',
    zh: '马绍尔群岛',
    iso2: 'MH',
    dialCode: '+692',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mh.png');
    },
  },
  {
    label: 'Martinique',
    vi: 'Martinique',
    zh: '马提尼克',
    iso2: 'MQ',
    dialCode: '+596',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mq.png');
    },
  },
  {
    label: 'Mauritania',
    vi: 'Mauritania',
    zh: '毛里塔尼亚',
    iso2: 'MR',
    dialCode: '+222',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mr.png');
    },
  },
  {
    label: 'Mauritius',
    vi: 'Mauritius',
    zh: '毛里求斯',
    iso2: 'MU',
    dialCode: '+230',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mu.png');
    },
  },
  {
    label: 'Mayotte',
    vi: 'Mayotte',
    zh: '马约特',
    iso2: 'YT',
    dialCode: '+262',
    // Comes before Reunion in the table and shares "+262" with it. Only the line for "+262" in
    // `mainCountries` keeps that code from giving Mayotte.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/yt.png');
    },
  },
  {
    label: 'Mexico',
    vi: 'Mexico',
    zh: '墨西哥',
    iso2: 'MX',
    dialCode: '+52',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mx.png');
    },
  },
  {
    label: 'Micronesia',
    vi: 'Micronesia',
    zh: '密克罗尼西亚',
    iso2: 'FM',
    dialCode: '+691',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fm.png');
    },
  },
  {
    label: 'Moldova',
    vi: 'Moldova',
    zh: '摩尔多瓦',
    iso2: 'MD',
    dialCode: '+373',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/md.png');
    },
  },
  {
    label: 'Monaco',
    vi: 'Monaco',
    zh: '摩纳哥',
    iso2: 'MC',
    dialCode: '+377',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mc.png');
    },
  },
  {
    label: 'Mongolia',
    vi: 'Mông Cổ',
    zh: '蒙古',
    iso2: 'MN',
    dialCode: '+976',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mn.png');
    },
  },
  {
    label: 'Montenegro',
    vi: 'Montenegro',
    zh: '黑山',
    iso2: 'ME',
    dialCode: '+382',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/me.png');
    },
  },
  {
    label: 'Montserrat',
    vi: 'Montserrat',
    zh: '蒙特塞拉特',
    iso2: 'MS',
    dialCode: '+1664',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ms.png');
    },
  },
  {
    label: 'Morocco',
    vi: 'Ma-rốc',
    zh: '摩洛哥',
    iso2: 'MA',
    dialCode: '+212',
    // Morocco and Western Sahara have the same "+212". `mainCountries` names "MA", which is also
    // the first of the two in the table.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ma.png');
    },
  },
  {
    label: 'Mozambique',
    vi: 'Mozambique',
    zh: '莫桑比克',
    iso2: 'MZ',
    dialCode: '+258',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mz.png');
    },
  },
  {
    label: 'Myanmar',
    vi: 'Myanmar (Miến Điện)',
    zh: '缅甸',
    iso2: 'MM',
    dialCode: '+95',
    // The Vietnamese name carries a second one in brackets, so in that list "mien dien" finds it
    // as part of the name. "burma" comes from `otherNames` and works in each language.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mm.png');
    },
  },
  {
    label: 'Namibia',
    vi: 'Namibia',
    zh: '纳米比亚',
    iso2: 'NA',
    dialCode: '+264',
    // A number that begins "+264" is tried with one digit more first, which no entry has, and then
    // matches here. "+1264" is Anguilla and is recognised at the first cut.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/na.png');
    },
  },
  {
    label: 'Nauru',
    vi: 'Nauru',
    zh: '瑙鲁',
    iso2: 'NR',
    dialCode: '+674',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nr.png');
    },
  },
  {
    label: 'Nepal',
    vi: 'Nepal',
    zh: '尼泊尔',
    iso2: 'NP',
    dialCode: '+977',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/np.png');
    },
  },
  {
    label: 'Netherlands',
    vi: 'Hà Lan',
    zh: '荷兰',
    iso2: 'NL',
    dialCode: '+31',
    // "holland" finds the entry through `otherNames`. In Vietnamese "ha lan" lists Bonaire as
    // well, whose name there is Ca-ri-bê Hà Lan.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nl.png');
    },
  },
  {
    label: 'New Caledonia',
    vi: 'New Caledonia',
    zh: '新喀里多尼亚',
    iso2: 'NC',
    dialCode: '+687',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nc.png');
    },
  },
  {
    label: 'New Zealand',
    vi: 'New Zealand',
    zh: '新西兰',
    iso2: 'NZ',
    dialCode: '+64',
    // Shares "+64" with the Pitcairn Islands. `mainCountries` names "NZ", so a number that begins
    // "+64" gives New Zealand.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nz.png');
    },
  },
  {
    label: 'Nicaragua',
    vi: 'Nicaragua',
    zh: '尼加拉瓜',
    iso2: 'NI',
    dialCode: '+505',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ni.png');
    },
  },
  {
    label: 'Niger',
    vi: 'Niger',
    zh: '尼日尔',
    iso2: 'NE',
    dialCode: '+227',
    // "niger" is the beginning of "Nigeria" too, so both are listed. The codes are easily swapped:
    // "NE" is Niger and "NG" Nigeria, and the flag paths follow them.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ne.png');
    },
  },
  {
    label: 'Nigeria',
    vi: 'Nigeria',
    zh: '尼日利亚',
    iso2: 'NG',
    dialCode: '+234',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ng.png');
    },
  },
  {
    label: 'Niue',
    vi: 'Niue',
    zh: '纽埃',
    iso2: 'NU',
    dialCode: '+683',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nu.png');
    },
  },
  {
    label: 'Norfolk Island',
    vi: 'Đảo Norfolk',
    zh: '诺福克岛',
    iso2: 'NF',
    dialCode: '+672',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nf.png');
    },
  },
  {
    label: 'North Korea',
    vi: 'Triều Tiên',
    zh: '朝鲜',
    iso2: 'KP',
    dialCode: '+850',
    // "Bắc Hàn" and "Bắc Triều Tiên" stand in `otherNames`, so "bac han" finds it in each
    // language. "trieu tien" works in Vietnamese only: it is the name shown there, but not the
    // start of either other name.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kp.png');
    },
  },
  {
    label: 'North Macedonia',
    vi: 'Bắc Macedonia',
    zh: '北马其顿',
    iso2: 'MK',
    dialCode: '+389',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mk.png');
    },
  },
  {
    label: 'Northern Mariana Islands',
    vi: 'Quần đảo Bắc Mariana',
    zh: '北马里亚纳群岛',
    iso2: 'MP',
    dialCode: '+1670',
    // The Vietnamese name begins with "Quần đảo", like those of many island groups, so in
    // Vietnamese it is sorted under Q among them and not beside Bắc Macedonia.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mp.png');
    },
  },
  {
    label: 'Norway',
    vi: 'Na Uy',
    zh: '挪威',
    iso2: 'NO',
    dialCode: '+47',
    // The only entry with "+47" itself. The code of Svalbard and Jan Mayen, "+4779", begins with
    // the same digits, so a Norwegian number reaches "+47" only after its longer cuts have matched
    // nothing.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/no.png');
    },
  },
  {
    label: 'Oman',
    vi: 'Oman',
    zh: '阿曼',
    iso2: 'OM',
    dialCode: '+968',
    // "oman" also finds Romania, which holds the four letters in its middle. The code "OM" is no
    // narrower, as it too is looked for inside the names.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/om.png');
    },
  },
  {
    label: 'Pakistan',
    vi: 'Pakistan',
    zh: '巴基斯坦',
    iso2: 'PK',
    dialCode: '+92',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pk.png');
    },
  },
  {
    label: 'Palau',
    vi: 'Palau',
    zh: '帕劳',
    iso2: 'PW',
    dialCode: '+680',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pw.png');
    },
  },
  {
    label: 'Palestine',
    vi: 'Palestine',
    zh: '巴勒斯坦',
    iso2: 'PS',
    dialCode: '+970',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ps.png');
    },
  },
  {
    label: 'Panama',
    vi: 'Panama',
    zh: '巴拿马',
    iso2: 'PA',
    dialCode: '+507',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pa.png');
    },
  },
  {
    label: 'Papua New Guinea',
    vi: 'Papua New Guinea',
    zh: '巴布亚新几内亚',
    iso2: 'PG',
    dialCode: '+675',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pg.png');
    },
  },
  {
    label: 'Paraguay',
    vi: 'Paraguay',
    zh: '巴拉圭',
    iso2: 'PY',
    dialCode: '+595',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/py.png');
    },
  },
  {
    label: 'Peru',
    vi: 'Peru',
    zh: '秘鲁',
    iso2: 'PE',
    dialCode: '+51',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pe.png');
    },
  },
  {
    label: 'Philippines',
    vi: 'Philippines',
    zh: '菲律宾',
    iso2: 'PH',
    dialCode: '+63',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ph.png');
    },
  },
  {
    label: 'Pitcairn Islands',
    vi: 'Quần đảo Pitcairn',
    zh: '皮特凯恩群岛',
    iso2: 'PN',
    dialCode: '+64',
    // Has the "+64" of New Zealand and is not the main country of that code. It stays in the list
    // for a choice by name, but no number leads to it.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pn.png');
    },
  },
  {
    label: 'Poland',
    vi: 'Ba Lan',
    zh: '波兰',
    iso2: 'PL',
    dialCode: '+48',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pl.png');
    },
  },
  {
    label: 'Portugal',
    vi: 'Bồ Đào Nha',
    zh: '葡萄牙',
    iso2: 'PT',
    dialCode: '+351',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pt.png');
    },
  },
  {
    label: 'Puerto Rico',
    vi: 'Puerto Rico',
    zh: '波多黎各',
    iso2: 'PR',
    dialCode: '+1787',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pr.png');
    },
  },
  {
    label: 'Qatar',
    vi: 'Qatar',
    zh: '卡塔尔',
    iso2: 'QA',
    dialCode: '+974',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/qa.png');
    },
  },
  {
    label: 'Republic of the Congo',
    vi: 'Congo - Brazzaville',
    zh: '刚果（布）',
    iso2: 'CG',
    dialCode: '+242',
    // Its whole label is part of "Democratic Republic of the Congo", so even the full English name
    // finds both. "brazzaville" singles it out, but in the Vietnamese list only.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cg.png');
    },
  },
  {
    label: 'Reunion',
    vi: 'Réunion',
    zh: '留尼汪',
    iso2: 'RE',
    dialCode: '+262',
    // The answer for "+262", although Mayotte stands before it in the table. The label lacks the
    // accent of the Vietnamese "Réunion"; search treats both spellings alike.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/re.png');
    },
  },
  {
    label: 'Romania',
    vi: 'Romania',
    zh: '罗马尼亚',
    iso2: 'RO',
    dialCode: '+40',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ro.png');
    },
  },
  {
    label: 'Russia',
    vi: 'Nga',
    zh: '俄罗斯',
    iso2: 'RU',
    dialCode: '+7',
    // Chosen for "+7" through `mainCountries`. "+7" and "+1" are the one-digit codes of the table,
    // and they are the reason why `countryOfNumber` goes down to cuts of two characters.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ru.png');
    },
  },
  {
    label: 'Rwanda',
    vi: 'Rwanda',
    zh: '卢旺达',
    iso2: 'RW',
    dialCode: '+250',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/rw.png');
    },
  },
  {
    label: 'Saint Barthelemy',
    vi: 'St. Barthélemy',
    zh: '圣巴泰勒米',
    iso2: 'BL',
    dialCode: '+590',
    // Shares "+590" with Guadeloupe, the main country of that code. In Vietnamese the name begins
    // with "St.", so it is sorted apart from Saint Pierre và Miquelon, which has the word in full.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bl.png');
    },
  },
  {
    label: 'Saint Helena',
    vi: 'St. Helena',
    zh: '圣赫勒拿',
    iso2: 'SH',
    dialCode: '+290',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sh.png');
    },
  },
  {
    label: 'Saint Kitts and Nevis',
    vi: 'St. Kitts và Nevis',
    zh: '圣基茨和尼维斯',
    iso2: 'KN',
    dialCode: '+1869',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kn.png');
    },
  },
  {
    label: 'Saint Lucia',
    vi: 'St. Lucia',
    zh: '圣卢西亚',
    iso2: 'LC',
    dialCode: '+1758',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lc.png');
    },
  },
  {
    label: 'Saint Martin',
    vi: 'St. Martin',
    zh: '法属圣马丁',
    iso2: 'MF',
    dialCode: '+590',
    // In Chinese 圣马丁 is part of both this name and that of Sint Maarten, told apart by 法属 and 荷属.
    // The dial codes differ as well: "+590" here, which gives Guadeloupe when it stands alone, and
    // "+1721" there.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mf.png');
    },
  },
  {
    label: 'Saint Pierre and Miquelon',
    vi: 'Saint Pierre và Miquelon',
    zh: '圣皮埃尔和密克隆群岛',
    iso2: 'PM',
    dialCode: '+508',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pm.png');
    },
  },
  {
    label: 'Saint Vincent and the Grenadines',
    vi: 'St. Vincent và Grenadines',
    zh: '圣文森特和格林纳丁斯',
    iso2: 'VC',
    dialCode: '+1784',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/vc.png');
    },
  },
  {
    label: 'Samoa',
    vi: 'Samoa',
    zh: '萨摩亚',
    iso2: 'WS',
    dialCode: '+685',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ws.png');
    },
  },
  {
    label: 'San Marino',
    vi: 'San Marino',
    zh: '圣马力诺',
    iso2: 'SM',
    dialCode: '+378',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sm.png');
    },
  },
  {
    label: 'Sao Tome and Principe',
    vi: 'São Tomé và Príncipe',
    zh: '圣多美和普林西比',
    iso2: 'ST',
    dialCode: '+239',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/st.png');
    },
  },
  {
    label: 'Saudi Arabia',
    vi: 'Ả Rập Xê-út',
    zh: '沙特阿拉伯',
    iso2: 'SA',
    dialCode: '+966',
    // The tests expect Ả Rập Xê-út right after Vietnam in the Vietnamese list: the hook over its A
    // marks a tone and doesn't make another letter, and the space after it sorts before the "f" of
    // Afghanistan.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sa.png');
    },
  },
  {
    label: 'Senegal',
    vi: 'Senegal',
    zh: '塞内加尔',
    iso2: 'SN',
    dialCode: '+221',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sn.png');
    },
  },
  {
    label: 'Serbia',
    vi: 'Serbia',
    zh: '塞尔维亚',
    iso2: 'RS',
    dialCode: '+381',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/rs.png');
    },
  },
  {
    label: 'Seychelles',
    vi: 'Seychelles',
    zh: '塞舌尔',
    iso2: 'SC',
    dialCode: '+248',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sc.png');
    },
  },
  {
    label: 'Sierra Leone',
    vi: 'Sierra Leone',
    zh: '塞拉利昂',
    iso2: 'SL',
    dialCode: '+232',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sl.png');
    },
  },
  {
    label: 'Singapore',
    vi: 'Singapore',
    zh: '新加坡',
    iso2: 'SG',
    dialCode: '+65',
    // A two-digit code is met at the third cut: a number that begins "+6591" is tried as "+6591"
    // and "+659" before "+65". The test with "SINGA" shows that capitals make no difference in a
    // search.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sg.png');
    },
  },
  {
    label: 'Sint Maarten',
    vi: 'Sint Maarten',
    zh: '荷属圣马丁',
    iso2: 'SX',
    dialCode: '+1721',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sx.png');
    },
  },
  {
    label: 'Slovakia',
    vi: 'Slovakia',
    zh: '斯洛伐克',
    iso2: 'SK',
    dialCode: '+421',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sk.png');
    },
  },
  {
    label: 'Slovenia',
    vi: 'Slovenia',
    zh: '斯洛文尼亚',
    iso2: 'SI',
    dialCode: '+386',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/si.png');
    },
  },
  {
    label: 'Solomon Islands',
    vi: 'Quần đảo Solomon',
    zh: '所罗门群岛',
    iso2: 'SB',
    dialCode: '+677',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sb.png');
    },
  },
  {
    label: 'Somalia',
    vi: 'Somalia',
    zh: '索马里',
    iso2: 'SO',
    dialCode: '+252',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/so.png');
    },
  },
  {
    label: 'South Africa',
    vi: 'Nam Phi',
    zh: '南非',
    iso2: 'ZA',
    dialCode: '+27',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/za.png');
    },
  },
  {
    label: 'South Georgia and the South Sandwich Islands',
    vi: 'Nam Georgia & Quần đảo Nam Sandwich',
    zh: '南乔治亚和南桑威奇群岛',
    iso2: 'GS',
    dialCode: '+500',
    // Has the "+500" of the Falkland Islands. With no line for this code in `mainCountries`, the
    // earlier entry wins; moved above it, this one would become the answer.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gs.png');
    },
  },
  {
    label: 'South Korea',
    vi: 'Hàn Quốc',
    zh: '韩国',
    iso2: 'KR',
    dialCode: '+82',
    // "han" finds Hàn Quốc in the Vietnamese list. "Nam Hàn" is in `otherNames` and is matched
    // from its start, so "nam h" finds the entry in each language.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kr.png');
    },
  },
  {
    label: 'South Sudan',
    vi: 'Nam Sudan',
    zh: '南苏丹',
    iso2: 'SS',
    dialCode: '+211',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ss.png');
    },
  },
  {
    label: 'Spain',
    vi: 'Tây Ban Nha',
    zh: '西班牙',
    iso2: 'ES',
    dialCode: '+34',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/es.png');
    },
  },
  {
    label: 'Sri Lanka',
    vi: 'Sri Lanka',
    zh: '斯里兰卡',
    iso2: 'LK',
    dialCode: '+94',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lk.png');
    },
  },
  {
    label: 'Sudan',
    vi: 'Sudan',
    zh: '苏丹',
    iso2: 'SD',
    dialCode: '+249',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sd.png');
    },
  },
  {
    label: 'Suriname',
    vi: 'Suriname',
    zh: '苏里南',
    iso2: 'SR',
    dialCode: '+597',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sr.png');
    },
  },
  {
    label: 'Svalbard and Jan Mayen',
    vi: 'Svalbard và Jan Mayen',
    zh: '斯瓦尔巴和扬马延',
    iso2: 'SJ',
    dialCode: '+4779',
    // "+4779" begins with Norway's "+47". A number that begins "+4779" is matched at five
    // characters and gives this entry; one that begins "+4721" matches nothing until "+47" and
    // gives Norway.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sj.png');
    },
  },
  {
    label: 'Sweden',
    vi: 'Thụy Điển',
    zh: '瑞典',
    iso2: 'SE',
    dialCode: '+46',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/se.png');
    },
  },
  {
    label: 'Switzerland',
    vi: 'Thụy Sĩ',
    zh: '瑞士',
    iso2: 'CH',
    dialCode: '+41',
    // The code is "CH", so "ch" lists Switzerland beside Chad, Chile and China although its label
    // has no such letters. China's own code is "CN".
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ch.png');
    },
  },
  {
    label: 'Syria',
    vi: 'Syria',
    zh: '叙利亚',
    iso2: 'SY',
    dialCode: '+963',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sy.png');
    },
  },
  {
    label: 'Taiwan',
    vi: 'Đài Loan',
    zh: '台湾',
    iso2: 'TW',
    dialCode: '+886',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tw.png');
    },
  },
  {
    label: 'Tajikistan',
    vi: 'Tajikistan',
    zh: '塔吉克斯坦',
    iso2: 'TJ',
    dialCode: '+992',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tj.png');
    },
  },
  {
    label: 'Tanzania',
    vi: 'Tanzania',
    zh: '坦桑尼亚',
    iso2: 'TZ',
    dialCode: '+255',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tz.png');
    },
  },
  {
    label: 'Thailand',
    vi: 'Thái Lan',
    zh: '泰国',
    iso2: 'TH',
    dialCode: '+66',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/th.png');
    },
  },
  {
    label: 'Togo',
    vi: 'Togo',
    zh: '多哥',
    iso2: 'TG',
    dialCode: '+228',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tg.png');
    },
  },
  {
    label: 'Tokelau',
    vi: 'Tokelau',
    zh: '托克劳',
    iso2: 'TK',
    dialCode: '+690',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tk.png');
    },
  },
  {
    label: 'Tonga',
    vi: 'Tonga',
    zh: '汤加',
    iso2: 'TO',
    dialCode: '+676',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/to.png');
    },
  },
  {
    label: 'Trinidad and Tobago',
    vi: 'Trinidad và Tobago',
    zh: '特立尼达和多巴哥',
    iso2: 'TT',
    dialCode: '+1868',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tt.png');
    },
  },
  {
    label: 'Tunisia',
    vi: 'Tunisia',
    zh: '突尼斯',
    iso2: 'TN',
    dialCode: '+216',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tn.png');
    },
  },
  {
    label: 'Türkiye',
    vi: 'Thổ Nhĩ Kỳ',
    zh: '土耳其',
    iso2: 'TR',
    dialCode: '+90',
    // The label is written with "ü", but "turki" finds it, as accents are removed before
    // comparing. The English collator treats the "ü" as a kind of "u" and places it between
    // Tunisia and Turkmenistan.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tr.png');
    },
  },
  {
    label: 'Turkmenistan',
    vi: 'Turkmenistan',
    zh: '土库曼斯坦',
    iso2: 'TM',
    dialCode: '+993',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tm.png');
    },
  },
  {
    label: 'Turks and Caicos Islands',
    vi: 'Quần đảo Turks và Caicos',
    zh: '特克斯和凯科斯群岛',
    iso2: 'TC',
    dialCode: '+1649',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tc.png');
    },
  },
  {
    label: 'Tuvalu',
    vi: 'Tuvalu',
    zh: '图瓦卢',
    iso2: 'TV',
    dialCode: '+688',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tv.png');
    },
  },
  {
    label: 'U.S. Virgin Islands',
    vi: 'Quần đảo Virgin thuộc Hoa Kỳ',
    zh: '美属维尔京群岛',
    iso2: 'VI',
    dialCode: '+1340',
    // "VI" is the code of these islands and has nothing to do with the language "vi" or with
    // Vietnam, which is "VN". In Vietnamese "hoa ky" finds them by name, beside the United States,
    // which it finds through `otherNames`.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/vi.png');
    },
  },
  {
    label: 'Uganda',
    vi: 'Uganda',
    zh: '乌干达',
    iso2: 'UG',
    dialCode: '+256',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ug.png');
    },
  },
  {
    label: 'Ukraine',
    vi: 'Ukraina',
    zh: '乌克兰',
    iso2: 'UA',
    dialCode: '+380',
    // "uk" finds this entry through its name and the United Kingdom through `otherNames`, so both
    // appear.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ua.png');
    },
  },
  {
    label: 'United Arab Emirates',
    vi: 'Các Tiểu Vương quốc Ả Rập Thống nhất',
    zh: '阿拉伯联合酋长国',
    iso2: 'AE',
    dialCode: '+971',
    // "uae", "dubai" and "abu" lead here through `otherNames`. In Vietnamese "a rap" lists it with
    // Saudi Arabia, as both names hold these words.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ae.png');
    },
  },
  {
    label: 'United Kingdom',
    vi: 'Vương quốc Anh',
    zh: '英国',
    iso2: 'GB',
    dialCode: '+44',
    // The code is "GB"; "uk" is found through `otherNames`, like "england", "scotland" and
    // "wales". These count from the first letter on, so "land" doesn't match here though "England"
    // ends in it. Of the four entries with "+44" it is the last in the table and still the answer,
    // by `mainCountries`.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gb.png');
    },
  },
  {
    label: 'United States',
    vi: 'Mỹ',
    zh: '美国',
    iso2: 'US',
    dialCode: '+1',
    // The answer for "+1", though Canada comes first in the table. "+1" and "+47" are the codes
    // that also begin longer ones, so it is for them that `countryOfNumber` tries the longest cut
    // first. The Vietnamese name Mỹ is very short; "my" also finds Myanmar and American Samoa.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/us.png');
    },
  },
  {
    label: 'Uruguay',
    vi: 'Uruguay',
    zh: '乌拉圭',
    iso2: 'UY',
    dialCode: '+598',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/uy.png');
    },
  },
  {
    label: 'Uzbekistan',
    vi: 'Uzbekistan',
    zh: '乌兹别克斯坦',
    iso2: 'UZ',
    dialCode: '+998',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/uz.png');
    },
  },
  {
    label: 'Vanuatu',
    vi: 'Vanuatu',
    zh: '瓦努阿图',
    iso2: 'VU',
    dialCode: '+678',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/vu.png');
    },
  },
  {
    label: 'Vatican City',
    vi: 'Thành Vatican',
    zh: '梵蒂冈',
    iso2: 'VA',
    dialCode: '+379',
    // In Vietnamese "anh" finds this entry by chance, inside "Thành", together with the United
    // Kingdom. Its "+379" is a code of its own, so "+39" stands for Italy alone.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/va.png');
    },
  },
  {
    label: 'Venezuela',
    vi: 'Venezuela',
    zh: '委内瑞拉',
    iso2: 'VE',
    dialCode: '+58',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ve.png');
    },
  },
  {
    label: 'Vietnam',
    vi: 'Việt Nam',
    zh: '越南',
    iso2: 'VN',
    dialCode: '+84',
    // Holds its alphabetical place here; `sorted` moves it to the top because its dial code equals
    // `HOME`. Against any other entry the order gives 0 - 1 = -1, which settles the comparison
    // before names are looked at; between two others it gives 1 - 1 = 0 and the names decide. Were
    // this code changed without `HOME`, no entry would be put first.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/vn.png');
    },
  },
  {
    label: 'Wallis and Futuna',
    vi: 'Wallis và Futuna',
    zh: '瓦利斯和富图纳',
    iso2: 'WF',
    dialCode: '+681',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/wf.png');
    },
  },
  {
    label: 'Western Sahara',
    vi: 'Tây Sahara',
    zh: '西撒哈拉',
    iso2: 'EH',
    dialCode: '+212',
    // Shares "+212" with Morocco, which is the main country of that code, so this entry is found
    // by its name or by "EH" and not by a number.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/eh.png');
    },
  },
  {
    label: 'Yemen',
    vi: 'Yemen',
    zh: '也门',
    iso2: 'YE',
    dialCode: '+967',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ye.png');
    },
  },
  {
    label: 'Zambia',
    vi: 'Zambia',
    zh: '赞比亚',
    iso2: 'ZM',
    dialCode: '+260',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/zm.png');
    },
  },
  {
    label: 'Zimbabwe',
    vi: 'Zimbabwe',
    zh: '津巴布韦',
    iso2: 'ZW',
    dialCode: '+263',
    // The last by English name. The place of an entry in this table has no effect on the lists
    // shown, which `sorted` orders anew for each language; it counts only where a dial code is
    // shared and has no main country.
    get image(): ImageSourcePropType {
      return require('../../assets/flags/zw.png');
    },
  },
];

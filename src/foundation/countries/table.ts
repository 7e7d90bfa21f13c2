// Made by `npm run countries`: change pictures/countries.ts, not this file.
import type { ImageSourcePropType } from 'react-native';

export interface CountryEntry {
  label: string;
  /** The two-letter code. */
  iso2: string;
  dialCode: string;
  /** The flag. */
  image: ImageSourcePropType;
}

/** By name. A flag is registered only when it is first shown. */
export const countries: readonly CountryEntry[] = [
  {
    label: 'Afghanistan',
    iso2: 'AF',
    dialCode: '+93',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/af.png');
    },
  },
  {
    label: 'Aland',
    iso2: 'AX',
    dialCode: '+358',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ax.png');
    },
  },
  {
    label: 'Albania',
    iso2: 'AL',
    dialCode: '+355',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/al.png');
    },
  },
  {
    label: 'Algeria',
    iso2: 'DZ',
    dialCode: '+213',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/dz.png');
    },
  },
  {
    label: 'American Samoa',
    iso2: 'AS',
    dialCode: '+1684',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/as.png');
    },
  },
  {
    label: 'Andorra',
    iso2: 'AD',
    dialCode: '+376',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ad.png');
    },
  },
  {
    label: 'Angola',
    iso2: 'AO',
    dialCode: '+244',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ao.png');
    },
  },
  {
    label: 'Anguilla',
    iso2: 'AI',
    dialCode: '+1264',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ai.png');
    },
  },
  {
    label: 'Antigua and Barbuda',
    iso2: 'AG',
    dialCode: '+1268',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ag.png');
    },
  },
  {
    label: 'Argentina',
    iso2: 'AR',
    dialCode: '+54',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ar.png');
    },
  },
  {
    label: 'Armenia',
    iso2: 'AM',
    dialCode: '+374',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/am.png');
    },
  },
  {
    label: 'Aruba',
    iso2: 'AW',
    dialCode: '+297',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/aw.png');
    },
  },
  {
    label: 'Australia',
    iso2: 'AU',
    dialCode: '+61',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/au.png');
    },
  },
  {
    label: 'Austria',
    iso2: 'AT',
    dialCode: '+43',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/at.png');
    },
  },
  {
    label: 'Azerbaijan',
    iso2: 'AZ',
    dialCode: '+994',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/az.png');
    },
  },
  {
    label: 'Bahamas',
    iso2: 'BS',
    dialCode: '+1242',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bs.png');
    },
  },
  {
    label: 'Bahrain',
    iso2: 'BH',
    dialCode: '+973',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bh.png');
    },
  },
  {
    label: 'Bangladesh',
    iso2: 'BD',
    dialCode: '+880',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bd.png');
    },
  },
  {
    label: 'Barbados',
    iso2: 'BB',
    dialCode: '+1246',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bb.png');
    },
  },
  {
    label: 'Belarus',
    iso2: 'BY',
    dialCode: '+375',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/by.png');
    },
  },
  {
    label: 'Belgium',
    iso2: 'BE',
    dialCode: '+32',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/be.png');
    },
  },
  {
    label: 'Belize',
    iso2: 'BZ',
    dialCode: '+501',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bz.png');
    },
  },
  {
    label: 'Benin',
    iso2: 'BJ',
    dialCode: '+229',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bj.png');
    },
  },
  {
    label: 'Bermuda',
    iso2: 'BM',
    dialCode: '+1441',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bm.png');
    },
  },
  {
    label: 'Bhutan',
    iso2: 'BT',
    dialCode: '+975',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bt.png');
    },
  },
  {
    label: 'Bolivia',
    iso2: 'BO',
    dialCode: '+591',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bo.png');
    },
  },
  {
    label: 'Bonaire',
    iso2: 'BQ',
    dialCode: '+5997',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bq.png');
    },
  },
  {
    label: 'Bosnia and Herzegovina',
    iso2: 'BA',
    dialCode: '+387',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ba.png');
    },
  },
  {
    label: 'Botswana',
    iso2: 'BW',
    dialCode: '+267',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bw.png');
    },
  },
  {
    label: 'Brazil',
    iso2: 'BR',
    dialCode: '+55',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/br.png');
    },
  },
  {
    label: 'British Indian Ocean Territory',
    iso2: 'IO',
    dialCode: '+246',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/io.png');
    },
  },
  {
    label: 'British Virgin Islands',
    iso2: 'VG',
    dialCode: '+1284',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/vg.png');
    },
  },
  {
    label: 'Brunei',
    iso2: 'BN',
    dialCode: '+673',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bn.png');
    },
  },
  {
    label: 'Bulgaria',
    iso2: 'BG',
    dialCode: '+359',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bg.png');
    },
  },
  {
    label: 'Burkina Faso',
    iso2: 'BF',
    dialCode: '+226',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bf.png');
    },
  },
  {
    label: 'Burundi',
    iso2: 'BI',
    dialCode: '+257',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bi.png');
    },
  },
  {
    label: 'Cabo Verde',
    iso2: 'CV',
    dialCode: '+238',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cv.png');
    },
  },
  {
    label: 'Cambodia',
    iso2: 'KH',
    dialCode: '+855',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kh.png');
    },
  },
  {
    label: 'Cameroon',
    iso2: 'CM',
    dialCode: '+237',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cm.png');
    },
  },
  {
    label: 'Canada',
    iso2: 'CA',
    dialCode: '+1',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ca.png');
    },
  },
  {
    label: 'Cayman Islands',
    iso2: 'KY',
    dialCode: '+1345',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ky.png');
    },
  },
  {
    label: 'Central African Republic',
    iso2: 'CF',
    dialCode: '+236',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cf.png');
    },
  },
  {
    label: 'Chad',
    iso2: 'TD',
    dialCode: '+235',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/td.png');
    },
  },
  {
    label: 'Chile',
    iso2: 'CL',
    dialCode: '+56',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cl.png');
    },
  },
  {
    label: 'China',
    iso2: 'CN',
    dialCode: '+86',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cn.png');
    },
  },
  {
    label: 'Christmas Island',
    iso2: 'CX',
    dialCode: '+61',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cx.png');
    },
  },
  {
    label: 'Cocos (Keeling) Islands',
    iso2: 'CC',
    dialCode: '+61',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cc.png');
    },
  },
  {
    label: 'Colombia',
    iso2: 'CO',
    dialCode: '+57',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/co.png');
    },
  },
  {
    label: 'Comoros',
    iso2: 'KM',
    dialCode: '+269',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/km.png');
    },
  },
  {
    label: 'Cook Islands',
    iso2: 'CK',
    dialCode: '+682',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ck.png');
    },
  },
  {
    label: 'Costa Rica',
    iso2: 'CR',
    dialCode: '+506',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cr.png');
    },
  },
  {
    label: 'Croatia',
    iso2: 'HR',
    dialCode: '+385',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/hr.png');
    },
  },
  {
    label: 'Cuba',
    iso2: 'CU',
    dialCode: '+53',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cu.png');
    },
  },
  {
    label: 'Curacao',
    iso2: 'CW',
    dialCode: '+5999',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cw.png');
    },
  },
  {
    label: 'Cyprus',
    iso2: 'CY',
    dialCode: '+357',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cy.png');
    },
  },
  {
    label: 'Czechia',
    iso2: 'CZ',
    dialCode: '+420',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cz.png');
    },
  },
  {
    label: 'Democratic Republic of the Congo',
    iso2: 'CD',
    dialCode: '+243',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cd.png');
    },
  },
  {
    label: 'Denmark',
    iso2: 'DK',
    dialCode: '+45',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/dk.png');
    },
  },
  {
    label: 'Djibouti',
    iso2: 'DJ',
    dialCode: '+253',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/dj.png');
    },
  },
  {
    label: 'Dominica',
    iso2: 'DM',
    dialCode: '+1767',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/dm.png');
    },
  },
  {
    label: 'Dominican Republic',
    iso2: 'DO',
    dialCode: '+1809',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/do.png');
    },
  },
  {
    label: 'East Timor',
    iso2: 'TL',
    dialCode: '+670',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tl.png');
    },
  },
  {
    label: 'Ecuador',
    iso2: 'EC',
    dialCode: '+593',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ec.png');
    },
  },
  {
    label: 'Egypt',
    iso2: 'EG',
    dialCode: '+20',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/eg.png');
    },
  },
  {
    label: 'El Salvador',
    iso2: 'SV',
    dialCode: '+503',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sv.png');
    },
  },
  {
    label: 'Equatorial Guinea',
    iso2: 'GQ',
    dialCode: '+240',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gq.png');
    },
  },
  {
    label: 'Eritrea',
    iso2: 'ER',
    dialCode: '+291',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/er.png');
    },
  },
  {
    label: 'Estonia',
    iso2: 'EE',
    dialCode: '+372',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ee.png');
    },
  },
  {
    label: 'Eswatini',
    iso2: 'SZ',
    dialCode: '+268',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sz.png');
    },
  },
  {
    label: 'Ethiopia',
    iso2: 'ET',
    dialCode: '+251',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/et.png');
    },
  },
  {
    label: 'Falkland Islands',
    iso2: 'FK',
    dialCode: '+500',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fk.png');
    },
  },
  {
    label: 'Faroe Islands',
    iso2: 'FO',
    dialCode: '+298',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fo.png');
    },
  },
  {
    label: 'Fiji',
    iso2: 'FJ',
    dialCode: '+679',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fj.png');
    },
  },
  {
    label: 'Finland',
    iso2: 'FI',
    dialCode: '+358',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fi.png');
    },
  },
  {
    label: 'France',
    iso2: 'FR',
    dialCode: '+33',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fr.png');
    },
  },
  {
    label: 'French Guiana',
    iso2: 'GF',
    dialCode: '+594',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gf.png');
    },
  },
  {
    label: 'French Polynesia',
    iso2: 'PF',
    dialCode: '+689',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pf.png');
    },
  },
  {
    label: 'Gabon',
    iso2: 'GA',
    dialCode: '+241',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ga.png');
    },
  },
  {
    label: 'Gambia',
    iso2: 'GM',
    dialCode: '+220',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gm.png');
    },
  },
  {
    label: 'Georgia',
    iso2: 'GE',
    dialCode: '+995',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ge.png');
    },
  },
  {
    label: 'Germany',
    iso2: 'DE',
    dialCode: '+49',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/de.png');
    },
  },
  {
    label: 'Ghana',
    iso2: 'GH',
    dialCode: '+233',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gh.png');
    },
  },
  {
    label: 'Gibraltar',
    iso2: 'GI',
    dialCode: '+350',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gi.png');
    },
  },
  {
    label: 'Greece',
    iso2: 'GR',
    dialCode: '+30',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gr.png');
    },
  },
  {
    label: 'Greenland',
    iso2: 'GL',
    dialCode: '+299',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gl.png');
    },
  },
  {
    label: 'Grenada',
    iso2: 'GD',
    dialCode: '+1473',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gd.png');
    },
  },
  {
    label: 'Guadeloupe',
    iso2: 'GP',
    dialCode: '+590',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gp.png');
    },
  },
  {
    label: 'Guam',
    iso2: 'GU',
    dialCode: '+1671',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gu.png');
    },
  },
  {
    label: 'Guatemala',
    iso2: 'GT',
    dialCode: '+502',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gt.png');
    },
  },
  {
    label: 'Guernsey',
    iso2: 'GG',
    dialCode: '+44',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gg.png');
    },
  },
  {
    label: 'Guinea',
    iso2: 'GN',
    dialCode: '+224',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gn.png');
    },
  },
  {
    label: 'Guinea-Bissau',
    iso2: 'GW',
    dialCode: '+245',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gw.png');
    },
  },
  {
    label: 'Guyana',
    iso2: 'GY',
    dialCode: '+592',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gy.png');
    },
  },
  {
    label: 'Haiti',
    iso2: 'HT',
    dialCode: '+509',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ht.png');
    },
  },
  {
    label: 'Honduras',
    iso2: 'HN',
    dialCode: '+504',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/hn.png');
    },
  },
  {
    label: 'Hong Kong',
    iso2: 'HK',
    dialCode: '+852',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/hk.png');
    },
  },
  {
    label: 'Hungary',
    iso2: 'HU',
    dialCode: '+36',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/hu.png');
    },
  },
  {
    label: 'Iceland',
    iso2: 'IS',
    dialCode: '+354',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/is.png');
    },
  },
  {
    label: 'India',
    iso2: 'IN',
    dialCode: '+91',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/in.png');
    },
  },
  {
    label: 'Indonesia',
    iso2: 'ID',
    dialCode: '+62',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/id.png');
    },
  },
  {
    label: 'Iran',
    iso2: 'IR',
    dialCode: '+98',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ir.png');
    },
  },
  {
    label: 'Iraq',
    iso2: 'IQ',
    dialCode: '+964',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/iq.png');
    },
  },
  {
    label: 'Ireland',
    iso2: 'IE',
    dialCode: '+353',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ie.png');
    },
  },
  {
    label: 'Isle of Man',
    iso2: 'IM',
    dialCode: '+44',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/im.png');
    },
  },
  {
    label: 'Israel',
    iso2: 'IL',
    dialCode: '+972',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/il.png');
    },
  },
  {
    label: 'Italy',
    iso2: 'IT',
    dialCode: '+39',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/it.png');
    },
  },
  {
    label: 'Ivory Coast',
    iso2: 'CI',
    dialCode: '+225',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ci.png');
    },
  },
  {
    label: 'Jamaica',
    iso2: 'JM',
    dialCode: '+1876',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/jm.png');
    },
  },
  {
    label: 'Japan',
    iso2: 'JP',
    dialCode: '+81',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/jp.png');
    },
  },
  {
    label: 'Jersey',
    iso2: 'JE',
    dialCode: '+44',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/je.png');
    },
  },
  {
    label: 'Jordan',
    iso2: 'JO',
    dialCode: '+962',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/jo.png');
    },
  },
  {
    label: 'Kazakhstan',
    iso2: 'KZ',
    dialCode: '+7',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kz.png');
    },
  },
  {
    label: 'Kenya',
    iso2: 'KE',
    dialCode: '+254',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ke.png');
    },
  },
  {
    label: 'Kiribati',
    iso2: 'KI',
    dialCode: '+686',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ki.png');
    },
  },
  {
    label: 'Kosovo',
    iso2: 'XK',
    dialCode: '+383',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/xk.png');
    },
  },
  {
    label: 'Kuwait',
    iso2: 'KW',
    dialCode: '+965',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kw.png');
    },
  },
  {
    label: 'Kyrgyzstan',
    iso2: 'KG',
    dialCode: '+996',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kg.png');
    },
  },
  {
    label: 'Laos',
    iso2: 'LA',
    dialCode: '+856',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/la.png');
    },
  },
  {
    label: 'Latvia',
    iso2: 'LV',
    dialCode: '+371',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lv.png');
    },
  },
  {
    label: 'Lebanon',
    iso2: 'LB',
    dialCode: '+961',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lb.png');
    },
  },
  {
    label: 'Lesotho',
    iso2: 'LS',
    dialCode: '+266',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ls.png');
    },
  },
  {
    label: 'Liberia',
    iso2: 'LR',
    dialCode: '+231',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lr.png');
    },
  },
  {
    label: 'Libya',
    iso2: 'LY',
    dialCode: '+218',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ly.png');
    },
  },
  {
    label: 'Liechtenstein',
    iso2: 'LI',
    dialCode: '+423',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/li.png');
    },
  },
  {
    label: 'Lithuania',
    iso2: 'LT',
    dialCode: '+370',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lt.png');
    },
  },
  {
    label: 'Luxembourg',
    iso2: 'LU',
    dialCode: '+352',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lu.png');
    },
  },
  {
    label: 'Macao',
    iso2: 'MO',
    dialCode: '+853',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mo.png');
    },
  },
  {
    label: 'Madagascar',
    iso2: 'MG',
    dialCode: '+261',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mg.png');
    },
  },
  {
    label: 'Malawi',
    iso2: 'MW',
    dialCode: '+265',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mw.png');
    },
  },
  {
    label: 'Malaysia',
    iso2: 'MY',
    dialCode: '+60',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/my.png');
    },
  },
  {
    label: 'Maldives',
    iso2: 'MV',
    dialCode: '+960',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mv.png');
    },
  },
  {
    label: 'Mali',
    iso2: 'ML',
    dialCode: '+223',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ml.png');
    },
  },
  {
    label: 'Malta',
    iso2: 'MT',
    dialCode: '+356',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mt.png');
    },
  },
  {
    label: 'Marshall Islands',
    iso2: 'MH',
    dialCode: '+692',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mh.png');
    },
  },
  {
    label: 'Martinique',
    iso2: 'MQ',
    dialCode: '+596',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mq.png');
    },
  },
  {
    label: 'Mauritania',
    iso2: 'MR',
    dialCode: '+222',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mr.png');
    },
  },
  {
    label: 'Mauritius',
    iso2: 'MU',
    dialCode: '+230',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mu.png');
    },
  },
  {
    label: 'Mayotte',
    iso2: 'YT',
    dialCode: '+262',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/yt.png');
    },
  },
  {
    label: 'Mexico',
    iso2: 'MX',
    dialCode: '+52',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mx.png');
    },
  },
  {
    label: 'Micronesia',
    iso2: 'FM',
    dialCode: '+691',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/fm.png');
    },
  },
  {
    label: 'Moldova',
    iso2: 'MD',
    dialCode: '+373',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/md.png');
    },
  },
  {
    label: 'Monaco',
    iso2: 'MC',
    dialCode: '+377',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mc.png');
    },
  },
  {
    label: 'Mongolia',
    iso2: 'MN',
    dialCode: '+976',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mn.png');
    },
  },
  {
    label: 'Montenegro',
    iso2: 'ME',
    dialCode: '+382',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/me.png');
    },
  },
  {
    label: 'Montserrat',
    iso2: 'MS',
    dialCode: '+1664',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ms.png');
    },
  },
  {
    label: 'Morocco',
    iso2: 'MA',
    dialCode: '+212',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ma.png');
    },
  },
  {
    label: 'Mozambique',
    iso2: 'MZ',
    dialCode: '+258',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mz.png');
    },
  },
  {
    label: 'Myanmar',
    iso2: 'MM',
    dialCode: '+95',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mm.png');
    },
  },
  {
    label: 'Namibia',
    iso2: 'NA',
    dialCode: '+264',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/na.png');
    },
  },
  {
    label: 'Nauru',
    iso2: 'NR',
    dialCode: '+674',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nr.png');
    },
  },
  {
    label: 'Nepal',
    iso2: 'NP',
    dialCode: '+977',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/np.png');
    },
  },
  {
    label: 'Netherlands',
    iso2: 'NL',
    dialCode: '+31',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nl.png');
    },
  },
  {
    label: 'New Caledonia',
    iso2: 'NC',
    dialCode: '+687',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nc.png');
    },
  },
  {
    label: 'New Zealand',
    iso2: 'NZ',
    dialCode: '+64',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nz.png');
    },
  },
  {
    label: 'Nicaragua',
    iso2: 'NI',
    dialCode: '+505',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ni.png');
    },
  },
  {
    label: 'Niger',
    iso2: 'NE',
    dialCode: '+227',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ne.png');
    },
  },
  {
    label: 'Nigeria',
    iso2: 'NG',
    dialCode: '+234',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ng.png');
    },
  },
  {
    label: 'Niue',
    iso2: 'NU',
    dialCode: '+683',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nu.png');
    },
  },
  {
    label: 'Norfolk Island',
    iso2: 'NF',
    dialCode: '+672',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/nf.png');
    },
  },
  {
    label: 'North Korea',
    iso2: 'KP',
    dialCode: '+850',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kp.png');
    },
  },
  {
    label: 'North Macedonia',
    iso2: 'MK',
    dialCode: '+389',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mk.png');
    },
  },
  {
    label: 'Northern Mariana Islands',
    iso2: 'MP',
    dialCode: '+1670',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mp.png');
    },
  },
  {
    label: 'Norway',
    iso2: 'NO',
    dialCode: '+47',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/no.png');
    },
  },
  {
    label: 'Oman',
    iso2: 'OM',
    dialCode: '+968',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/om.png');
    },
  },
  {
    label: 'Pakistan',
    iso2: 'PK',
    dialCode: '+92',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pk.png');
    },
  },
  {
    label: 'Palau',
    iso2: 'PW',
    dialCode: '+680',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pw.png');
    },
  },
  {
    label: 'Palestine',
    iso2: 'PS',
    dialCode: '+970',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ps.png');
    },
  },
  {
    label: 'Panama',
    iso2: 'PA',
    dialCode: '+507',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pa.png');
    },
  },
  {
    label: 'Papua New Guinea',
    iso2: 'PG',
    dialCode: '+675',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pg.png');
    },
  },
  {
    label: 'Paraguay',
    iso2: 'PY',
    dialCode: '+595',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/py.png');
    },
  },
  {
    label: 'Peru',
    iso2: 'PE',
    dialCode: '+51',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pe.png');
    },
  },
  {
    label: 'Philippines',
    iso2: 'PH',
    dialCode: '+63',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ph.png');
    },
  },
  {
    label: 'Pitcairn Islands',
    iso2: 'PN',
    dialCode: '+64',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pn.png');
    },
  },
  {
    label: 'Poland',
    iso2: 'PL',
    dialCode: '+48',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pl.png');
    },
  },
  {
    label: 'Portugal',
    iso2: 'PT',
    dialCode: '+351',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pt.png');
    },
  },
  {
    label: 'Puerto Rico',
    iso2: 'PR',
    dialCode: '+1787',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pr.png');
    },
  },
  {
    label: 'Qatar',
    iso2: 'QA',
    dialCode: '+974',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/qa.png');
    },
  },
  {
    label: 'Republic of the Congo',
    iso2: 'CG',
    dialCode: '+242',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/cg.png');
    },
  },
  {
    label: 'Reunion',
    iso2: 'RE',
    dialCode: '+262',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/re.png');
    },
  },
  {
    label: 'Romania',
    iso2: 'RO',
    dialCode: '+40',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ro.png');
    },
  },
  {
    label: 'Russia',
    iso2: 'RU',
    dialCode: '+7',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ru.png');
    },
  },
  {
    label: 'Rwanda',
    iso2: 'RW',
    dialCode: '+250',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/rw.png');
    },
  },
  {
    label: 'Saint Barthelemy',
    iso2: 'BL',
    dialCode: '+590',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/bl.png');
    },
  },
  {
    label: 'Saint Helena',
    iso2: 'SH',
    dialCode: '+290',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sh.png');
    },
  },
  {
    label: 'Saint Kitts and Nevis',
    iso2: 'KN',
    dialCode: '+1869',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kn.png');
    },
  },
  {
    label: 'Saint Lucia',
    iso2: 'LC',
    dialCode: '+1758',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lc.png');
    },
  },
  {
    label: 'Saint Martin',
    iso2: 'MF',
    dialCode: '+590',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/mf.png');
    },
  },
  {
    label: 'Saint Pierre and Miquelon',
    iso2: 'PM',
    dialCode: '+508',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/pm.png');
    },
  },
  {
    label: 'Saint Vincent and the Grenadines',
    iso2: 'VC',
    dialCode: '+1784',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/vc.png');
    },
  },
  {
    label: 'Samoa',
    iso2: 'WS',
    dialCode: '+685',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ws.png');
    },
  },
  {
    label: 'San Marino',
    iso2: 'SM',
    dialCode: '+378',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sm.png');
    },
  },
  {
    label: 'Sao Tome and Principe',
    iso2: 'ST',
    dialCode: '+239',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/st.png');
    },
  },
  {
    label: 'Saudi Arabia',
    iso2: 'SA',
    dialCode: '+966',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sa.png');
    },
  },
  {
    label: 'Senegal',
    iso2: 'SN',
    dialCode: '+221',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sn.png');
    },
  },
  {
    label: 'Serbia',
    iso2: 'RS',
    dialCode: '+381',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/rs.png');
    },
  },
  {
    label: 'Seychelles',
    iso2: 'SC',
    dialCode: '+248',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sc.png');
    },
  },
  {
    label: 'Sierra Leone',
    iso2: 'SL',
    dialCode: '+232',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sl.png');
    },
  },
  {
    label: 'Singapore',
    iso2: 'SG',
    dialCode: '+65',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sg.png');
    },
  },
  {
    label: 'Sint Maarten',
    iso2: 'SX',
    dialCode: '+1721',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sx.png');
    },
  },
  {
    label: 'Slovakia',
    iso2: 'SK',
    dialCode: '+421',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sk.png');
    },
  },
  {
    label: 'Slovenia',
    iso2: 'SI',
    dialCode: '+386',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/si.png');
    },
  },
  {
    label: 'Solomon Islands',
    iso2: 'SB',
    dialCode: '+677',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sb.png');
    },
  },
  {
    label: 'Somalia',
    iso2: 'SO',
    dialCode: '+252',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/so.png');
    },
  },
  {
    label: 'South Africa',
    iso2: 'ZA',
    dialCode: '+27',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/za.png');
    },
  },
  {
    label: 'South Georgia and the South Sandwich Islands',
    iso2: 'GS',
    dialCode: '+500',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gs.png');
    },
  },
  {
    label: 'South Korea',
    iso2: 'KR',
    dialCode: '+82',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/kr.png');
    },
  },
  {
    label: 'South Sudan',
    iso2: 'SS',
    dialCode: '+211',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ss.png');
    },
  },
  {
    label: 'Spain',
    iso2: 'ES',
    dialCode: '+34',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/es.png');
    },
  },
  {
    label: 'Sri Lanka',
    iso2: 'LK',
    dialCode: '+94',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/lk.png');
    },
  },
  {
    label: 'Sudan',
    iso2: 'SD',
    dialCode: '+249',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sd.png');
    },
  },
  {
    label: 'Suriname',
    iso2: 'SR',
    dialCode: '+597',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sr.png');
    },
  },
  {
    label: 'Svalbard and Jan Mayen',
    iso2: 'SJ',
    dialCode: '+4779',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sj.png');
    },
  },
  {
    label: 'Sweden',
    iso2: 'SE',
    dialCode: '+46',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/se.png');
    },
  },
  {
    label: 'Switzerland',
    iso2: 'CH',
    dialCode: '+41',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ch.png');
    },
  },
  {
    label: 'Syria',
    iso2: 'SY',
    dialCode: '+963',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/sy.png');
    },
  },
  {
    label: 'Taiwan',
    iso2: 'TW',
    dialCode: '+886',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tw.png');
    },
  },
  {
    label: 'Tajikistan',
    iso2: 'TJ',
    dialCode: '+992',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tj.png');
    },
  },
  {
    label: 'Tanzania',
    iso2: 'TZ',
    dialCode: '+255',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tz.png');
    },
  },
  {
    label: 'Thailand',
    iso2: 'TH',
    dialCode: '+66',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/th.png');
    },
  },
  {
    label: 'Togo',
    iso2: 'TG',
    dialCode: '+228',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tg.png');
    },
  },
  {
    label: 'Tokelau',
    iso2: 'TK',
    dialCode: '+690',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tk.png');
    },
  },
  {
    label: 'Tonga',
    iso2: 'TO',
    dialCode: '+676',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/to.png');
    },
  },
  {
    label: 'Trinidad and Tobago',
    iso2: 'TT',
    dialCode: '+1868',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tt.png');
    },
  },
  {
    label: 'Tunisia',
    iso2: 'TN',
    dialCode: '+216',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tn.png');
    },
  },
  {
    label: 'Türkiye',
    iso2: 'TR',
    dialCode: '+90',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tr.png');
    },
  },
  {
    label: 'Turkmenistan',
    iso2: 'TM',
    dialCode: '+993',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tm.png');
    },
  },
  {
    label: 'Turks and Caicos Islands',
    iso2: 'TC',
    dialCode: '+1649',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tc.png');
    },
  },
  {
    label: 'Tuvalu',
    iso2: 'TV',
    dialCode: '+688',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/tv.png');
    },
  },
  {
    label: 'U.S. Virgin Islands',
    iso2: 'VI',
    dialCode: '+1340',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/vi.png');
    },
  },
  {
    label: 'Uganda',
    iso2: 'UG',
    dialCode: '+256',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ug.png');
    },
  },
  {
    label: 'Ukraine',
    iso2: 'UA',
    dialCode: '+380',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ua.png');
    },
  },
  {
    label: 'United Arab Emirates',
    iso2: 'AE',
    dialCode: '+971',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ae.png');
    },
  },
  {
    label: 'United Kingdom',
    iso2: 'GB',
    dialCode: '+44',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/gb.png');
    },
  },
  {
    label: 'United States',
    iso2: 'US',
    dialCode: '+1',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/us.png');
    },
  },
  {
    label: 'Uruguay',
    iso2: 'UY',
    dialCode: '+598',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/uy.png');
    },
  },
  {
    label: 'Uzbekistan',
    iso2: 'UZ',
    dialCode: '+998',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/uz.png');
    },
  },
  {
    label: 'Vanuatu',
    iso2: 'VU',
    dialCode: '+678',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/vu.png');
    },
  },
  {
    label: 'Vatican City',
    iso2: 'VA',
    dialCode: '+379',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/va.png');
    },
  },
  {
    label: 'Venezuela',
    iso2: 'VE',
    dialCode: '+58',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ve.png');
    },
  },
  {
    label: 'Vietnam',
    iso2: 'VN',
    dialCode: '+84',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/vn.png');
    },
  },
  {
    label: 'Wallis and Futuna',
    iso2: 'WF',
    dialCode: '+681',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/wf.png');
    },
  },
  {
    label: 'Western Sahara',
    iso2: 'EH',
    dialCode: '+212',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/eh.png');
    },
  },
  {
    label: 'Yemen',
    iso2: 'YE',
    dialCode: '+967',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/ye.png');
    },
  },
  {
    label: 'Zambia',
    iso2: 'ZM',
    dialCode: '+260',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/zm.png');
    },
  },
  {
    label: 'Zimbabwe',
    iso2: 'ZW',
    dialCode: '+263',
    get image(): ImageSourcePropType {
      return require('../../assets/flags/zw.png');
    },
  },
];

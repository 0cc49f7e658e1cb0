export {CountryCodeSheet} from './countries/CountryCodeSheet'
export {EyeOffIcon, EyeOnIcon} from './form/EyeIcons'

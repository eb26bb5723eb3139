import { testScreens } from './testScreens'

testScreens('ios')

import { testScreens } from './testScreens'

testScreens('android')

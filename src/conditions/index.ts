export { ConditionIcon } from './ConditionIcon';
export { ConditionsOverview } from './ConditionsOverview';
export { CurrentConditions } from './CurrentConditions';
export { extractHourlyWeatherData, getHourlyHighAndLow, type WeatherForecastHour } from './forecastHours';
export {
  calculateAirPressureTrend,
  getPressureTrendFromForecast,
  PRESSURE_TREND_LABELS,
} from './pressureTrend';
export { PointConditions } from './PointConditions';
export { PressureTrendIndicator } from './PressureTrendIndicator';
export { TwentyFourHourChart } from './TwentyFourHourChart';
export { BASE_STOPS, getColorForValue } from './temperatureColors';
export { TemperatureGradient } from './TemperatureGradient';
export { ConditionsLocationPicker } from './ConditionsLocationPicker';
export { daySeries } from './dayChart';
export { editFollowedPoint, useFollowPoint } from './useFollowPoint';
export { useForecast } from './useForecast';
export { useNow } from './useNow';
export { useWeatherText } from './useWeatherText';

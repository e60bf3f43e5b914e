export { won } from "./6001";

export { joinAll as won } from "../joining";

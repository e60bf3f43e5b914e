import { bringIcons } from "../../tools/bringIcons";
import { iconNames } from "../../tools/icons";

// A scene that comes near in the end draws its place, and with it what hangs on its wall.
bringIcons(iconNames());

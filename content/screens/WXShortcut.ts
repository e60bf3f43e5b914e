import { call, ref } from "../../engine";
import { WXAddShortcut } from "../../game/scripts/screens/WXAddShortcut";
import { icon } from "../kit/icons";
import { panel } from "../kit/ui";
import { Thing, thing } from "../scene/thing";
import { anywhere, anywhereNote } from "./anywhere";
import { text } from "./parts";
import { veil } from "./popupShell";

export default new Thing("WXShortcut")
	.fillsScreen()
	.with(WXAddShortcut, { img: ref("img") })
	.holding(
		veil(),
		thing("img", panel(620, 620)).holding(
			thing("phone", icon("mobile-phone", 170)).at(0, 180),
			text("title", "把游戏放到手机桌面", { width: 520, size: 46 }).at(0, 40),
			text("steps", "① 点右上角“···”\n② 选择“添加到桌面”\n③ 下次点一下图标就能玩", {
				width: 500,
				height: 200,
				size: 36,
				color: "#8a5a34",
			}).at(0, -110),
		),
		anywhereNote().at(0, -380),
		anywhere("bg", call("", WXAddShortcut, "hideAddShortcutBtnNode")),
	);

import { call, Label, Layout, type NodeSpec, ref, Sprite } from "../../engine";
import { TryPlayPopup } from "../../game/UIPrefabs/TryPlayPopup";
import { tryPlayItem } from "../../game/UIPrefabs/tryPlayItem";
import { slot, ticket, ui } from "../kit/ui";
import { group, Thing, thing } from "../scene/thing";
import { button, scrolling, text } from "./parts";
import { popup } from "./popupShell";

const ROW = { width: 580, height: 150 };
const WINDOW = 660;

const icon = new Thing("icon").size(110, 110).with(Sprite, { fixedSize: true });
const program: NodeSpec = thing("tryPlayItem", slot(ROW.width, ROW.height))
	.with(tryPlayItem, {
		iconSprite: ref(icon, Sprite),
		nameLabel: ref("name", Label),
		rewardNode: ref("reward"),
		tipsNode: ref("tips"),
	})
	.holding(
		icon.at(-214, 0),
		text("name", "", { width: 230, size: 36 }).at(-30, 32),
		group(
			"reward",
			thing("ticket", ticket(44)).at(-92, 0),
			text("words", "奖励：免费解锁x1", { width: 180, size: 26 }).at(28, 0),
		).at(-30, -28),
		text("tips", "奖励已领取", { width: 230, size: 28, color: ui.greyText }).at(-30, -28),
		button("btn_shiwan", "试玩", call("", tryPlayItem, "clickBtn"), { width: 160, height: 84 }).at(190, 0),
	);

const rows = new Thing("content")
	.size(ROW.width, 0)
	.anchor(0.5, 1)
	.at(0, WINDOW / 2)
	.with(Layout, { kind: "column", grow: true, spacingY: 12 });

export default popup(
	"TryPlayPopup",
	TryPlayPopup,
	{ title: "试玩奖励", width: 680, height: 940, settings: { propPrefab: program, layout: ref(rows) } },
	text("words", "体验游戏30秒，即可获得奖励", { width: 540, size: 36 }).at(0, 320),
	scrolling("list", ROW.width, WINDOW, rows).at(0, -60),
);

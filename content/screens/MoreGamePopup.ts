import { call, Label, Layout, Mask, type NodeSpec, ref, ScrollView, Sprite } from "../../engine";
import { MoreGameItem } from "../../game/UIPrefabs/MoreGameItem";
import { MoreGamePopup } from "../../game/UIPrefabs/MoreGamePopup";
import { PriceTag } from "../../game/UIPrefabs/PriceTag";
import { doneBadge, slot, ticket } from "../kit/ui";
import { group, Thing, thing } from "../scene/thing";
import { type ButtonOptions, button, type Press, text, videoSign } from "./parts";
import { popup } from "./popupShell";

const ROW = { width: 580, height: 170 };
const WINDOW = 690;

/** A button that takes a ticket or a video, and shows which. */
function paid(name: string, words: string, press: Press, options: ButtonOptions & { width: number }): Thing {
	const x = 52 - options.width / 2;
	const film = videoSign("film", 40).at(x, 4);
	const count = text("count", "", {
		width: 40,
		size: 24,
		color: "#ffffff",
		outline: { color: 0xa8561f, width: 6 },
	});
	const badge = thing("ticket", ticket(54)).at(x, 4).holding(count.at(16, -14));
	const made = button(name, "", press, options).holding(film, badge);
	made.with(PriceTag, { film: ref(film), ticket: ref(badge), count: ref(count, Label) });
	made.children[0] = text("text", words, {
		width: options.width - 104,
		size: options.size ?? 38,
		color: "#ffffff",
	}).at(28, 4);
	return made;
}

const picture = new Thing("icon").size(206, 126).with(Sprite, { fixedSize: true });

const levelItem: NodeSpec = thing("levelItem", slot(ROW.width, ROW.height - 14))
	.with(MoreGameItem, {
		iconSprite: ref(picture, Sprite),
		nameLabel: ref("name", Label),
		passNode: ref("pass"),
		lockNode: ref("lock"),
		starGame: ref("start"),
	})
	.holding(
		picture.at(-174, 0),
		text("name", "", { width: 320, size: 36 }).at(102, 38),
		button("start", "开始", call("", MoreGameItem, "clickBtn"), { width: 210, height: 80, look: "green" }).at(
			102,
			-30,
		),
		paid("lock", "解锁", call("", MoreGameItem, "clickVideo"), { width: 210, height: 80 }).at(102, -30),
		thing("pass", doneBadge(50)).at(-90, 44),
	);

const rows = new Thing("content")
	.size(ROW.width, 0)
	.anchor(0.5, 1)
	.at(0, WINDOW / 2)
	.with(Layout, { kind: "column", grow: true, spacingY: 12 });
const list = new Thing("scrollView")
	.size(ROW.width, WINDOW)
	.with(Mask)
	.with(ScrollView, { content: ref(rows), horizontal: false })
	.holding(rows);
const all = paid("unlock", "全部解锁(0/3)", call("", MoreGamePopup, "unlockAll"), {
	width: 440,
	height: 108,
});

export default popup(
	"MoreGamePopup",
	MoreGamePopup,
	{
		title: "更多关卡",
		width: 680,
		height: 1020,
		settings: { levelItem, scrollView: ref(rows), unlockAllBtn: ref(all) },
	},
	group("list", list).at(0, 30),
	all.at(0, -410),
);

import { Button, call, Label, Layout, type NodeSpec, ref, Sprite } from "../../engine";
import { MoreGameItem } from "../../game/UIPrefabs/MoreGameItem";
import { MoreGamePopup } from "../../game/UIPrefabs/MoreGamePopup";
import { PriceTag } from "../../game/UIPrefabs/PriceTag";
import { buttonText, doneBadge, pill, slot, ticket } from "../kit/ui";
import { group, Thing, thing } from "../scene/thing";
import { button, type Press, scrolling, text, videoSign } from "./parts";
import { popup } from "./popupShell";

const ROW = { width: 580, height: 170 };
const WINDOW = 690;

/** A button that takes a ticket or a video, and shows which. */
function paid(name: string, words: string, press: Press, width: number, height: number): Thing {
	const x = 52 - width / 2;
	const film = videoSign("film", 40).at(x, 4);
	const count = text("count", "", {
		width: 40,
		size: 24,
		color: "#ffffff",
		outline: { color: 0xa8561f, width: 6 },
	});
	const badge = thing("ticket", ticket(54)).at(x, 4).holding(count.at(16, -14));
	return thing(name, pill(width, height))
		.with(Button, { handlers: [press] })
		.with(PriceTag, { film: ref(film), ticket: ref(badge), count: ref(count, Label) })
		.holding(
			text("text", words, { width: width - 104, size: 38, ...buttonText.primary }).at(28, 4),
			film,
			badge,
		);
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
		paid("lock", "解锁", call("", MoreGameItem, "clickVideo"), 210, 80).at(102, -30),
		thing("pass", doneBadge(50)).at(-90, 44),
	);

const rows = new Thing("content")
	.size(ROW.width, 0)
	.anchor(0.5, 1)
	.at(0, WINDOW / 2)
	.with(Layout, { kind: "column", grow: true, spacingY: 12 });
const list = scrolling("scrollView", ROW.width, WINDOW, rows);
const all = paid("unlock", "全部解锁(0/3)", call("", MoreGamePopup, "unlockAll"), 440, 108);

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

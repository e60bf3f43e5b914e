import { Level1016 } from "../../game/subLevelCode1/findCollectLevels";
import { cheer, hop, posing, sleep, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { box, disc, faint, hang, line, oval, picture, shape } from "../kit/shapes";
import { bed, cover as blanket, wardrobe } from "../kit/things";
import { quilt } from "../kit/things/quilt";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { carrying, folk, nearest, onBoard, onStrings, row } from "../scene/crowd";
import { before, later, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/** Two pegs hold them on the rod. */
const pegged = picture(
	"socks on pegs",
	100,
	104,
	() => hang(icon("socks", 96), 50, 56) + box(41, 0, 9, 24, "#c98752", 3) + box(68, 8, 9, 24, "#c98752", 3),
);

/** His head sinks into it. */
const pillow = picture(
	"large pillow",
	330,
	270,
	() =>
		shape("M14 20Q165 44 316 16Q296 135 318 254Q165 232 12 256Q34 135 14 20z", "#fffaf0") +
		line("M44 54Q70 72 76 98M48 222Q70 206 76 180", "#dcd5e2", 6),
);
/** Whoever snores like that blows one with his nose. */
const bubble = picture(
	"bubble at his nose",
	100,
	100,
	() =>
		faint(0.72, disc(50, 50, 44, "#9fd8f5")) +
		oval(36, 32, 11, 8, "#ffffff") +
		line("M82 62Q76 80 60 84", "#ffffff", 5),
);
/** The quilt lies round what has sunk into it. */
const fold = picture(
	"fold of the quilt",
	170,
	56,
	() =>
		shape("M0 12Q38 34 92 24Q138 16 170 4Q164 44 98 53Q28 58 0 12z", "#6c9ae2") +
		line("M6 15Q40 35 92 25Q136 17 164 8", "#93b7f2", 5),
);

/** So deep lies on the quilt what is heavy. */
const dents = picture("dents in the quilt", 300, 190, () =>
	faint(0.3, oval(98, 52, 92, 20, "#2d4f94") + oval(216, 152, 74, 16, "#2d4f94")),
);

export default level(Level1016, () => ({
	row: {
		configId: 1016,
		levelName: "出门找东西",
		title: "要迟到了！帮他找齐\n出门要带的12样",
		time: 120,
		tipType: "E",
	},
	card: { at: [-40, -30], width: 750 },
	...collectScene({
		place: bedroom({ without: ["bed", "picture"], wall: "#d3e9ee" }),
		icons: "props/1016_",
		// He has put on all of it. Almost.
		afterwards: {
			who: [
				person("wife", "woman-curly-hair", { top: "pink", clothes: "frock" }, { idle: talk() })
					.at(190, -330)
					.scaled(1.05),
				person(
					"husband",
					"man-red-hair",
					{
						clothes: "trunks",
						bottom: "red",
						shoes: "black",
						wears: icon("necktie", 132),
						hat: icon("billed-cap", 150),
						holds: icon("briefcase", 120),
					},
					{ idle: cheer({ face: "happy" }) },
				)
					.at(-130, -350)
					.scaled(1.15),
				thing("trousers", icon("jeans", 120)).at(-8, -470),
				animal("dog", "dog", { size: 190 }, { idle: hop() }).at(70, -500),
			],
			lastWord: ["wife", "十二样都齐了！\n你的裤子呢？", "woman"],
		},
		things: [
			onBoard(-366, -20, 412, 84, "teddy-bear", "framed-picture", "robot"),
			row(
				-366,
				-130,
				205,
				72,
				"potted-plant",
				"basketball",
				wanted(8, "工牌", "工牌放在衣柜顶上", "identification-card"),
			),
			onStrings(
				-206,
				-62,
				350,
				70,
				wanted(1, "钥匙", "钥匙挂在衣柜旁边", "key", 0, 0, 70, 45),
				wanted(10, "雨伞", "雨伞挂在钥匙旁边", "closed-umbrella", 0, 0, 70, -45),
			),
			thing("guizi", wardrobe()).at(-245, -20).scaled(0.9),
			thing("gzk", wardrobe({ open: true }))
				.at(-245, -20)
				.scaled(0.9)
				.hidden(),
			later(wanted(3, "衬衫", "打开衣柜看看", "necktie", -245, 60, 84)),
			wanted(2, "袜子", "袜子晾在窗帘杆上", pegged, 168, 456, 84),
			// She stands behind the bed, with a clock as large as his head.
			carrying(
				folk(
					"woman-curly-hair",
					130,
					-170,
					{ top: "pink", clothes: "frock", shadow: false },
					posing(
						{ handL: [160, 196], handR: [112, 190], lean: 12, head: 6 },
						{ face: "angry", watches: "down left", mouth: "roar", carries: true },
					),
				).scaled(1.04),
				{
					left: put("alarm-clock", -84, 96, 190),
					right: wanted(6, "手表", "手表也在太太手里", "watch", -64, 168, 76, 68),
					head: wanted(7, "帽子", "帽子戴在太太头上", "billed-cap", -50, -46, 126),
				},
			),
			thing("bed", bed({ width: 650, height: 300, blanket: "#f3ece0" })).at(-36, -246),
			thing("pillow", pillow).at(-200, -222),
			folk(
				"man-red-hair",
				66,
				-372,
				{ clothes: "tunic", top: "sky", pose: "lies", legs: false, shadow: false },
				sleep(),
				sleep(),
			).scaled(1.75),
			thing("bubble", bubble).at(-68, -250),
			thing("", quilt(420, 458, "#6f9fe8", 0.2)).at(180, -210),
			thing("", dents).at(170, -280),
			wanted(9, "手机", "手机压在披萨下面", flat(icon("mobile-phone", 100), 70), 142, -226, 92),
			before(put(flat(icon("pizza", 130)), 88, -232, 118)),
			before(put(fold, 118, -272, 170)),
			[
				put("dog", 262, -150, 150),
				wanted(11, "皮鞋", "皮鞋被狗狗叼走了", "mans-shoe", 196, -148, 84, 12),
				before(put(fold, 262, -214, 190)),
			],
			[put("teddy-bear", -326, -336, 120), wanted(5, "眼镜", "眼镜架在小熊头上", "glasses", -326, -304, 62)],
			later(wanted(12, "钱包", "把毯子往右拉开", "purse", 204, -312, 62)),
			thing("zxc", blanket({ width: 120, height: 74, color: "#ffd27a" })).at(204, -312),
			wanted(4, "公文包", "公文包塞在被子里", "briefcase", 318, -316, 96),
			before(put(fold, 318, -360, 140)),
			nearest("guitar", "potted-plant", "puzzle-piece", "yo-yo"),
		],
	}),
}));

import { Level1016 } from "../../game/subLevelCode1/findCollectLevels";
import { cheer, hop, posing, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { box, hang, picture } from "../kit/shapes";
import { bed, cover as blanket, table, wardrobe } from "../kit/things";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { carrying, folk, inDepth, nearest, onBoard, onHooks, row } from "../scene/crowd";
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

export default level(Level1016, () => ({
	row: {
		configId: 1016,
		levelName: "出门找东西",
		title: "要迟到了！帮他找齐\n出门要带的12样",
		time: 120,
		tipType: "E",
	},
	card: { at: [50, -10], width: 660 },
	...collectScene({
		place: bedroom({ without: ["bed", "picture"] }),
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
			row(60, 280, 190, 60, "potted-plant", "bird", "cactus"),
			onHooks(
				-172,
				-14,
				344,
				70,
				wanted(1, "钥匙", "钥匙挂在衣柜旁边", "key"),
				wanted(10, "雨伞", "雨伞挂在钥匙旁边", "closed-umbrella"),
			),
			thing("guizi", wardrobe()).at(-245, -20).scaled(0.9),
			thing("gzk", wardrobe({ open: true }))
				.at(-245, -20)
				.scaled(0.9)
				.hidden(),
			later(wanted(3, "衬衫", "打开衣柜看看", "necktie", -245, 30, 84)),
			thing("bed", bed({ width: 330, height: 200 })).at(50, -72),
			wanted(2, "袜子", "袜子晾在窗帘杆上", pegged, 168, 456, 84),
			inDepth(
				folk(
					"man-red-hair",
					-90,
					-330,
					{ clothes: "trunks", bottom: "red" },
					posing(
						{ handL: [66, 206], handR: [20, 34], lean: 9, head: 4, legR: 12 },
						{ face: "alarmed", watches: "right" },
					),
				).scaled(1.2),
				carrying(
					folk(
						"woman-curly-hair",
						188,
						-316,
						{ top: "pink", clothes: "frock" },
						posing(
							{ handL: [140, 170], handR: [112, 150], lean: 6, head: 4 },
							{ face: "angry", looks: "left", talks: true, carries: true },
						),
					).scaled(1.04),
					{
						left: put("alarm-clock", -59, 194, 150),
						right: wanted(6, "手表", "手表也在太太手里", "watch", -14, 106, 84),
						head: wanted(7, "帽子", "帽子戴在太太头上", "billed-cap", 0, -40, 122),
					},
				),
				[
					put("teddy-bear", -316, -210, 140),
					wanted(5, "眼镜", "眼镜架在小熊头上", "glasses", -316, -168, 72),
				],
				[put("dog", 300, -330, 150), wanted(11, "皮鞋", "皮鞋被狗狗叼走了", "mans-shoe", 234, -328, 84, 12)],
				wanted(4, "公文包", "公文包靠在床头柜边", "briefcase", 334, -226, 92),
			),
			thing("", table({ width: 180, height: 118 })).at(-246, -322),
			later(wanted(12, "钱包", "把毯子往右拉开", "purse", -246, -284, 62)),
			thing("zxc", blanket({ width: 132, height: 74 })).at(-246, -286),
			wanted(9, "手机", "手机压在披萨下面", flat(icon("mobile-phone", 100), 70), 82, -344, 92),
			before(put(flat(icon("pizza", 130)), 36, -350, 118)),
			nearest("guitar", "potted-plant", "puzzle-piece", "yo-yo"),
		],
	}),
}));

import { Level8010 } from "../../game/subLevelCode8/Level8010";
import { appear, eat, shock, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { doorFront } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { windowFrame } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { duel } from "../scene/duel";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

const night = picture("night", 900, 1700, () => box(0, 0, 900, 1700, "#1a1030"));

export default level(Level8010, () => ({
	row: {
		configId: 8010,
		levelName: "巧妙求助",
		title: "大灰狼在门后偷听！\n悄悄向外卖员求救",
		time: 0,
		tipType: "C",
		lists: ["绝处逢生"],
	},
	thumb: cover("wolf", { beside: "takeout-box" }),
	clips: [effect("roar", "8010_44")],
	...duel(
		Level8010,
		{
			place: doorFront({ only: ["door", "mat"] }),
			things: [
				thing("", windowFrame({ width: 190, height: 230 })).at(270, 330),
				thing("", icon("wolf", 130)).at(262, 300),
				person(
					"role1",
					"man-factory-worker",
					{ clothes: "sporty", top: "yellow" },
					{ talk, jingkong: shock({ length: 1.6 }) },
				)
					.at(-190, -215)
					.scaled(0.85),
				person(
					"role2",
					"girl",
					{ clothes: "frock", top: "red", build: "small" },
					{ talk, "8040_43": eat },
				).at(190, -215),
				thing("shiwu", icon("takeout-box", 110)).at(0, -175),
				animal("8010_41", "wolf", { size: 420 }, { "8010_41": appear }).at(60, -260).hidden(),
				thing("dark", night).above(15).hidden(),
			],
			bubbles: ["role1", "role2"],
		},
		{
			voices: { role1: "man", role2: "girl" },
			asks: "role1",
			replies: "role2",
			rounds: [
				{
					ask: "您好，外卖！您点了三头蒜？",
					replies: ["救命！门后有狼！", "对，越多越好，家里味儿大", "我没点，拿走吧"],
					right: 2,
					hint: "别让狼听懂",
				},
				{
					ask: "家里……几个人吃饭呀？",
					replies: ["一个人，和一双大耳朵", "就我一个", "一只狼，一个我"],
					right: 1,
					hint: "说特征，不说名字",
				},
				{
					ask: "您奶奶在家吗？",
					replies: ["在，在狼肚子里", "她出门了", "奶奶今天牙特别大"],
					right: 3,
					hint: "谁的牙特别大？",
				},
				{
					ask: "要帮您把垃圾带走吗？",
					replies: ["好，有一大袋，灰色的，会喘气", "不用了", "把狼带走！"],
					right: 1,
					hint: "垃圾不会喘气",
				},
				{
					ask: "给您带了赠品，要哪个？",
					replies: ["要棒棒糖", "要猎人", "要猎枪……形状的打火机"],
					right: 3,
					hint: "狼最怕什么？说得像个玩具",
				},
				{
					ask: "要不要给个好评？",
					replies: ["给，写“快来人”三个字", "给，五颗星，加一颗“救星”", "差评，你太慢了"],
					right: 2,
					hint: "她需要一颗什么星？",
				},
				{
					ask: "需要餐具吗？",
					replies: ["一副手铐……不，手套", "要，一双筷子", "狼不用餐具"],
					right: 1,
					hint: "抓坏蛋用什么？说错也没关系",
				},
				{
					ask: "那……我先走了？",
					replies: ["再见", "别走！有狼！", "慢走"],
					right: 0,
					hint: "别让他空手走：把外卖接过来",
				},
			],
			lines: { 33: ["role2", "等等！盒子里怎么是警察局的电话？"] },
		},
	),
}));

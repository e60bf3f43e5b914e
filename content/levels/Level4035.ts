import { Level4035 } from "../../game/subLevelCode4/Level4035";
import { breathe, cheer, faint, hop, shakeHead, shock, talk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { corridor } from "../kit/places";
import { hang, line, picture, shape } from "../kit/shapes";
import { door } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { twoLooks } from "../scene/stage";

const flour = picture(
	"bag of flour",
	150,
	150,
	() =>
		shape("M30 30Q75 16 120 30L132 138Q75 150 18 138z", "#fffaf0") +
		shape("M34 30Q75 42 116 30L108 6Q75 18 42 6z", "#eaddc8") +
		line("M34 31Q75 42 116 31", "#d8323c", 7) +
		hang(icon("sheaf-of-rice", 76), 75, 92),
);
const shut = { width: 250, height: 440 };

export default level(Level4035, () => ({
	row: {
		configId: 4035,
		levelName: "丑男逆袭",
		title: "楼下的姑娘约他见面！\n五步，让他变清爽",
		time: 120,
		tipType: "C",
	},
	...selectScene(Level4035, {
		place: corridor({ only: ["lamps"] }),
		things: (acts) => [
			twoLooks("door", door(shut), door({ ...shut, open: true })).at(170, 90),
			person(
				"meinv",
				"woman",
				{ clothes: "frock", top: "mint" },
				{ idle_dui: cheer, idlecuo: shakeHead, idle: talk },
			)
				.at(165, -150)
				.scaled(0.88)
				.hidden(),
			animal(
				"gou",
				"dog",
				{ size: 150, mirrored: true },
				{ idle: breathe(), right: hop(), wrong: faint() },
			).at(-296, -215),
			person(
				"nan",
				"man-beard",
				{ clothes: "tshirt", top: "brown", face: "tired", wears: icon("fly", 70) },
				{ ...acts("nan"), glad: wave, shocked: shock },
				{
					clean: { wears: undefined },
					flies: { wears: icon("fly", 120) },
					flour: { skin: "grey" },
					bald: { head: "man-bald" },
					spikes: { hat: icon("hedgehog", 150) },
					neat: { head: "man", face: "plain" },
					robe: { clothes: "robe", top: "sky" },
					shirt: { clothes: "shirt", top: "green", bottom: "navy" },
					suit: { clothes: "suit", top: "purple", build: "fat" },
					cactus: { holds: icon("cactus", 130) },
					soap: { holds: icon("soap", 120) },
					flowers: { holds: icon("bouquet", 150) },
					water: { face: "sly" },
					smile: { face: "happy" },
					paper: { face: "sick" },
				},
			)
				.at(-120, -190)
				.scaled(1),
		],
		speaker: "nan",
		questions: [
			{
				hint: "先解决味道的根本问题",
				asks: "苍蝇都跟着我……先怎么办？",
				choices: [
					{ look: "shower", says: "洗完了！苍蝇闻了闻，失望地走了。" },
					{ look: "lotion-bottle", says: "香水盖住了！苍蝇都来夸我。" },
					{ look: flour, says: "扑点面粉，一笑就掉渣。" },
				],
			},
			{
				hint: "头上的事，交给专业的人",
				asks: "头发像鸟窝，鸟都住进来了。",
				choices: [
					{ look: "scissors", says: "手一抖……再一抖……没了。" },
					{ look: "hedgehog", says: "造型定住了，表情也定住了。" },
					{ look: "barber-pole", says: "师傅问剪成什么样，我说：像个人。" },
				],
			},
			{
				hint: "简简单单，干干净净",
				asks: "见姑娘，穿哪件？",
				choices: [
					{ look: "kimono", says: "睡袍舒服，像没起床一样。" },
					{ look: "t-shirt", says: "新衬衫！还带着折痕，帅得硬邦邦。" },
					{ look: "necktie", says: "弟弟十二岁的西装……别让我喘气。" },
				],
			},
			{
				hint: "第一次见面带什么？",
				asks: "空着手去？总得带点什么。",
				choices: [
					{ look: "cactus", says: "它跟我一样，三个月不用洗。" },
					{ look: "soap", says: "实用！一送就是一箱。" },
					{ look: "bouquet", says: "花店老板说：终于卖出去了。" },
				],
			},
			{
				hint: "见面第一件事，是别吓着人",
				asks: "她一开门，我该做什么？",
				choices: [
					{ look: "hot-beverage", says: "开场白想好了：多喝热水！" },
					{ look: "beaming-face-with-smiling-eyes", plays: cheer(), says: "微笑练了三百遍，嘴角抽筋了。" },
					{ look: "memo", says: "本人身高一米七，血型O……" },
				],
			},
		],
		voices: { nan: "man", meinv: "woman" },
		lines: {
			1: ["nan", "楼下的姑娘说，今晚一定要见我！"],
			3: ["nan", "三个月没出门了……帮帮我！"],
			7: ["nan", "深呼吸……敲门！"],
			2: ["meinv", "哇，你好精神！你是……？"],
			4: ["nan", "我就住你楼上！"],
			5: ["meinv", "太好了！你家漏水，漏到我床上了！"],
			6: ["meinv", "对不起，我们家不买东西。"],
		},
	}),
}));
